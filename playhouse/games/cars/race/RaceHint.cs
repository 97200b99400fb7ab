using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>
/// The hand presses the button where a finger makes the car go, and the narrator says it once. On a slope it stays down until the car is
/// over the top.
/// </summary>
internal sealed class RaceHint : DriveHint<CarWheel>
{
    internal Narrator _narrator = null!;
    internal SoundClip _line = null!;

    /// <summary>Makes the button anew, once the one of the start is gone.</summary>
    internal Func<SceneObject> _makeButton = null!;

    // In units: whoever has come so far knows how.
    private const float FirstWay = 60;

    // In units a second.
    private const float Going = 1;

    private StartButton? _button;

    /// <summary>That of the start, which goes as soon as the car does.</summary>
    private StartButton? _firstButton;
    private bool _isSaid;

    /// <summary>Where a finger drives the car well, in pixels of the picture.</summary>
    public static Vector2 Place => (1700, 360);

    protected override Vector2 Pedal => Place;

    protected override float? Way => TracksGenerator.instance is { IsReady: true } road ? road.currentCarPos : null;

    protected override bool IsGoing => CarWheel.instance is { rb2d.Velocity.X: > Going };

    protected override bool IsDrivenBack => CarWheel.instance is { IsDrivenBack: true };

    protected override bool MayRollBack => CarWheel.instance is { IsClimbing: true };

    protected override bool KnowsStep => Way > FirstWay;

    /// <summary>It throws about what lies on the road, or lifts the car.</summary>
    protected override bool IsFingerAtWork =>
        DraggableObjects.instance is { isDragging: true } || CarWheel.instance is { isDragging: true };

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (Shown == null || _button.Alive() != null)
            return;
        _firstButton ??= Scenes.Find<StartButton>();
        if (_firstButton.Alive() == null)
            _button = SceneObject.Scene!.Root.Add(_makeButton()).Get<StartButton>();
    }

    protected override CarWheel? NextTarget() =>
        CarWheel.instance is { Enabled: true } car && car.Get<CarSounds>() is { _startedEngine: true } ? car : null;

    protected override void Show(CarWheel car)
    {
        base.Show(car);
        if (!_isSaid)
            _narrator.SayNext(_line);
        _isSaid = true;
    }

    protected override void Hide()
    {
        base.Hide();
        _button.Alive()?.StartButtonFade();
    }
}
