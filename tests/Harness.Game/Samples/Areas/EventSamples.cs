using Game;

namespace Harness;

public sealed class EventSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Popup("trophy-road-first", PopupType.SquadPopup),
        Sample.Popup("trophy-road-later", PopupType.SquadPopup).Given(_ => TrophiesAndLottery.Travel(trophies: 185, taken: 9)),
        Sample.Popup<TutorialTrophyPopup>("trophy-road-tutorial", TutorialTrophyPopup.Address, _ => { })
            .Given(_ => TrophiesAndLottery.Travel(trophies: 8, taken: 1)).IgnoringEscape(),
        Sample.Popup("lottery", PopupType.LotteryPopup).Given(stage => stage.Give(gems: 120)),
        Sample.Popup("lottery-spin", PopupType.LotteryPopup).Given(stage => stage.Give(gems: 120)).Then(stage => stage.Press("Draw")),
        Sample.Popup("lottery-later", PopupType.LotteryPopup).Given(_ => TrophiesAndLottery.Win(0, 2, 4, 9)),
        Sample.Popup("lottery-chances", PopupType.LotteryInfoPopup).Given(_ => TrophiesAndLottery.Win(0, 2)),
        .. TaskSamples.All,
    ];
}
