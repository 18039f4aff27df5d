import type { PackageModule } from '@/data/http';
import { ModuleName, Wrapper } from './Module.styles';
import { Options } from './Options';

type ModuleProps = {
  moduleIndex: number;
  module: PackageModule;
  /** How many modules the package has. */
  modulesLength: number;
};

/** One part of a package, with what there is to choose from. */
export function Module({ moduleIndex, module: { id, name, options, isShowEmpty }, modulesLength }: ModuleProps) {
  return (
    <Wrapper testID={`module-${id}`}>
      <ModuleName>{name}</ModuleName>
      <Options
        moduleIndex={moduleIndex}
        options={options}
        isShowEmpty={isShowEmpty === true}
        modulesLength={modulesLength}
      />
    </Wrapper>
  );
}
