using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Lies over a room until the child has picked the prize that it wants to earn there. It outlives the rooms.</summary>
public abstract class ChoiceScreen : BaseScreen
{
    private const float DarkenSeconds = 0.3f;
    private const float BrightenSeconds = 0.4f;
    private const float Dimmed = 0.5f;

    /// <summary>Hides the room while that is made ready for the next round, and then dims it.</summary>
    internal Image _fade = null!;

    private Sequence? _sequence;

    protected override void OnShow()
    {
        _sequence?.Kill();
        _sequence = new Sequence()
            .Append(_fade.FadeTo(1, DarkenSeconds).Ease(Ease.Linear))
            .Call(OnDarkened)
            .Interval(0.1f)
            .Append(_fade.FadeTo(Dimmed, BrightenSeconds).Ease(Ease.OutSine));
    }

    /// <summary>Nothing of the room can be seen.</summary>
    protected virtual void OnDarkened() { }
}
