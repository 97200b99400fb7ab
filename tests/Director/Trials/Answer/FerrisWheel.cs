using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Answer;

/// <summary>Turns the wheel of its figure, with the cabins upright. A tap hurries it along for a while.</summary>
internal sealed class FerrisWheel : Component
{
    /// <summary>Seconds in which the wheel turns once.</summary>
    private const float Round = 60;

    /// <summary>How many times as fast it turns after a tap.</summary>
    private const float Hurry = 12;

    private static readonly Clip _turn = new("turn", Round,
        Clip.Turn("wheel", Key.Linear(0, 0), Key.Linear(Round, -360)),
        Clip.Turn("cabin*", Key.Linear(0, 0), Key.Linear(Round, 360)))
    { Loops = true };

    private ClipPlayer _player = null!;

    protected internal override void OnWake()
    {
        _player = SceneObject.Add(new ClipPlayer { First = _turn });
        Get<Figure>()!.Part("wheel").Add(new TouchReaction { _sound = Content.Sound("whoosh"), _reaction = HurryAlong });
    }

    private void HurryAlong()
    {
        Tweens.Kill(_player);
        _player.Speed = Hurry;
        Tweens.To(_player, static player => player.Speed, static (player, speed) => player.Speed = speed, 1, 3);
    }
}
