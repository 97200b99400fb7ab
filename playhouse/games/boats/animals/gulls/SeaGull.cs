using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>A gull with a place of its own: it flies there from afar, and away again when it is touched.</summary>
public abstract class SeaGull : Component
{
    internal Transform target = null!;

    /// <summary>The height to which it flies away.</summary>
    internal float yOffset;

    /// <summary>How far to the side it flies away.</summary>
    internal float _xOffset = 10;
    internal SoundClip? _birdArriveSound;
    internal SoundClip? _birdFlyAwaySound;
    internal Animator _animator = null!;

    internal const float ApproachSeconds = 3;
    internal const float LandSeconds = 1.2f;
    internal const float RiseSeconds = 1.2f;
    internal const float LeaveSeconds = 5;
    internal static readonly NameId IsBoatDetected = "IsBoatDetected";

    /// <summary>How far away it is heard.</summary>
    private const float SoundReach = 14;

    private Transform? _initParent;
    private Sequence? _flight;
    private bool _looksLeft;

    private protected bool IsAtPlace { get; private set; }

    private protected bool IsFlyingIn { get; private set; }

    private protected bool IsFlyingOut { get; private set; }

    /// <summary>How far it first rises as it leaves.</summary>
    private protected abstract float Rise { get; }

    protected override void OnStart()
    {
        _initParent = Transform.Parent;
        if (Chance.Half())
            ComeFromRight();
    }

    protected override void OnDestroy() => _flight?.Kill();

    public void BirdClick()
    {
        if (!IsFlyingOut)
            FlyOut();
    }

    public void BirdArrivesPlaySound() => SoundsPlayer.instance?.PlaySoundOneShot(_birdArriveSound, Transform.Position, SoundReach);

    public void BirdFlyAwayPlaySound() => SoundsPlayer.instance?.PlaySoundOneShot(_birdFlyAwaySound, Transform.Position, SoundReach);

    /// <param name="y">180 looks to the left.</param>
    public void Rotate(float y)
    {
        _looksLeft = y != 0;
        Transform.Angles = (0, y, 0);
    }

    public virtual void FlyOut()
    {
        IsAtPlace = IsFlyingIn = false;
        IsFlyingOut = true;
        BirdFlyAwayPlaySound();
        Transform.SetParent(_initParent);
        // Its place may have rocked.
        Rotate(_looksLeft ? 180 : 0);
        var side = _looksLeft ? -1 : 1;
        var start = Transform.Position;
        Fly(new Sequence()
            .Append(Transform.MoveTo((start.X + side, start.Y + Rise, 0), RiseSeconds))
            .Append(Transform.MoveTo((start.X + side * _xOffset, yOffset, 0), LeaveSeconds).InSteps()), EndFlyOut);
    }

    /// <param name="land">Called as it begins to come down.</param>
    private protected void FlyToPlace(Action land)
    {
        IsAtPlace = IsFlyingOut = false;
        IsFlyingIn = true;
        _animator.KeepsState = true;
        var way = target.Position.X - Transform.Position.X;
        if (way != 0)
            Rotate(way > 0 ? 0 : 180);
        Transform.SetParent(target);
        Fly(new Sequence()
            .Append(Transform.MoveLocalTo((way > 0 ? -1 : 1, 1, 0), ApproachSeconds).InSteps())
            .Call(land)
            .Call(BirdArrivesPlaySound)
            .Append(Transform.MoveLocalTo(Vector3.Zero, LandSeconds)), EndFlyIn);
    }

    private void Fly(Sequence flight, Action end)
    {
        _flight?.Kill();
        _flight = flight.OnDone(end);
    }

    private void EndFlyIn()
    {
        IsFlyingIn = false;
        IsAtPlace = true;
    }

    private void EndFlyOut()
    {
        IsFlyingOut = false;
        _animator.KeepsState = false;
    }

    private void ComeFromRight()
    {
        Rotate(180);
        Transform.Position += (2 * _xOffset, 0, 0);
        // The area in which it feels boats stays where it was.
        if (Get<BoxCollider>() is { } box)
            box.Offset = (2 * _xOffset - box.Offset.X, box.Offset.Y);
    }
}
