export const isRunningInTestLab: typeof import('./testLab').isRunningInTestLab = () => false;
