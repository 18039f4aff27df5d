import type { Messages } from '../Messages';

export const station = {
  station_banqiao: ['板橋', 'New Taipei Banqiao', '板橋', '반차오'],
  station_changhua: ['彰化', 'Changhua', '彰化', '장화'],
  station_chiayi: ['嘉義', 'Chiayi', '嘉義', '자이'],
  station_hsinchu: ['新竹', 'Hsinchu', '新竹', '신주'],
  station_miaoli: ['苗栗', 'Miaoli', '苗栗', '먀오리'],
  station_nangang: ['南港', 'Taipei Nangang', '南港', '난강'],
  station_taichung: ['台中', 'Taichung', '台中', '타이중'],
  station_tainan: ['台南', 'Tainan', '台南', '타이난'],
  station_taipei: ['台北', 'Taipei', '台北', '타이베이'],
  station_taoyuan: ['桃園', 'Taoyuan', '桃園', '타오위안'],
  station_yunlin: ['雲林', 'Yunlin', '雲林', '윈린'],
  station_zuoying: ['左營', 'Kaohsiung Zuoying', '左営', '쭤잉'],
} satisfies Messages;
