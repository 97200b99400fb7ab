using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>The hand presses the button where a finger makes the car go, and the narrator says it once.</summary>
internal sealed class RaceHint : Hints<CarWheel>
{
    internal HintHand _hand = null!;
    internal Narrator _narrator = null!;
    internal SoundClip _line = null!;

    /// <summary>Makes the button anew, once the one of the start is gone.</summary>
    internal Func<SceneObject> _makeButton = null!;

    // In units: whoever has come so far knows how.
    private const float FirstWay = 60;

    /// <summary>Where a finger drives the car well, in pixels of the picture.</summary>
    public static Vector2 Pedal => (1700, 360);

    private StartButton? _button;
    private bool _isSaid;

    protected override bool CountsTouches => false;

    protected override bool KnowsStep => TracksGenerator.instance is { currentCarPos: > FirstWay };

    protected override CarWheel? NextTarget() =>
        CarWheel.instance is { Enabled: true } car && car.Get<CarSounds>() is { _startedEngine: true } ? car : null;

    protected override void Show(CarWheel car)
    {
        if (Scenes.Find<StartButton>() == null)
            _button = SceneObject.Scene!.Root.Add(_makeButton()).Get<StartButton>();
        _hand.BeginGesture(HandTarget.AtPixel(Pedal)).FadeIn().Down().Rest(2).Up().FadeOut().Rest(0.6f).Repeat();
        if (!_isSaid)
            _narrator.SayNext(_line);
        _isSaid = true;
    }

    protected override void Hide()
    {
        _hand.Hide();
        _button.Alive()?.StartButtonFade();
    }
}
