using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>A single fish that drifts by, does a trick when it is tapped, and may swim away and come back.</summary>
public sealed class FishRandomAnimation : Component
{
    /// <summary>One more than it has tricks.</summary>
    internal int maxRange;

    /// <summary>Units a second to the right.</summary>
    internal float delta;

    /// <summary>What is drawn of it.</summary>
    internal Transform fish = null!;
    internal float _sailAwayTime = 6;
    internal SoundClip? sailAwaySound;

    /// <summary>A fish that is nearer to the boat than this drifts from the beginning.</summary>
    private const float NearBoat = 25;
    private const int TrickUnderWater = 4;

    private static readonly NameId _tap = "Tap";
    private static readonly NameId _fishRandomInteger = "FishRandomInteger";
    private static readonly Vector2 _farAway = (100, -15);

    private Animator _animator = null!;
    private ObjectView? _objectView;
    private Vector3 _fishInitPosition;

    /// <summary>It shows all of its tricks before any comes again.</summary>
    private URandom _tricks = null!;

    /// <summary>Its last trick.</summary>
    public int RandomNumber { get; private set; }

    /// <summary>It rests where it is, for nobody sees it.</summary>
    public bool NeedHide { get; set; } = true;

    protected override void OnStart()
    {
        _animator = Get<Animator>()!;
        _objectView = Get<ObjectView>();
        _tricks = new URandom(1, maxRange - 1);
        if (BoatData.instance?.CurrentBoatDrag is { } boat && MathF.Abs(boat.Transform.Position.X - Transform.Position.X) < NearBoat)
            NeedHide = false;
    }

    protected override void OnFrame()
    {
        if (!NeedHide)
            Transform.Position = (Transform.Position.X + Clock.FrameTime * delta, Transform.Position.Y, 0);
    }

    public void FishRandomNumberGenerator()
    {
        RandomNumber = BoatDrag.instance is { isUnderWater: true } ? TrickUnderWater : _tricks.Next();
        _animator.Set(_tap);
        _animator.Set(_fishRandomInteger, RandomNumber);
    }

    public void SailAway()
    {
        if (NeedHide && !_animator.Enabled)
            return;
        _fishInitPosition = fish.LocalPosition;
        NeedHide = true;
        _animator.Enabled = false;
        _objectView?.Enabled = false;
        SailAwaySound();
        fish.MoveTo((Transform.Position.X + _farAway.X, _farAway.Y, 0), _sailAwayTime).OnDone(ResetPosition).BoundTo(this);
    }

    public void SailAwaySound() => SoundsPlayer.instance?.PlaySoundOneShot(sailAwaySound);

    /// <summary>Puts it back at its place, hidden until <see cref="ShowFish"/>.</summary>
    public void ResetPosition()
    {
        fish.SceneObject.Active = false;
        fish.LocalPosition = _fishInitPosition;
        fish.Angle = 0;
        _animator.Enabled = true;
        _animator.Reset();
        _objectView?.Enabled = true;
        NeedHide = false;
    }

    public void ShowFish() => fish.SceneObject.Active = true;

    /// <summary>Shows it again after <see cref="ResetPosition"/>.</summary>
    public void CheckInitState()
    {
        if (!fish.SceneObject.Active)
            ShowFish();
    }
}
