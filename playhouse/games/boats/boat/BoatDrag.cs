using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>The boat as a thing that a finger pulls through water and air, and that rights itself.</summary>
public sealed partial class BoatDrag : Component
{
    /// <summary>The share of the way to the finger that the joint makes in a frame, across and up.</summary>
    internal Vector2 _speed = (0.13f, 0.13f);

    /// <summary>It obeys only once its engine runs.</summary>
    internal bool hasMotor;

    /// <summary>It keeps the water from the hero.</summary>
    internal bool hasDome;
    internal Transform _centerOfMass = null!;

    /// <summary>Where the hero sits.</summary>
    internal Transform heroPosition = null!;

    /// <summary>Where a gull may rest.</summary>
    internal Transform birdPlace = null!;

    /// <summary>Where a rope is tied.</summary>
    internal Transform ropePosition = null!;
    internal DropToBoat drop = null!;
    internal PoolingWaterBubbles? bubbles;

    /// <summary>The height in which it lies in the water.</summary>
    internal float yPosition = -1;

    /// <summary>Its greatest lean, in degrees.</summary>
    internal float AngularMax = 15;

    /// <summary>How strongly it rights itself.</summary>
    internal float AngularFactor = 0.25f;
    internal readonly SceneEvent _onClick = new();
    internal readonly SceneEvent onDragEnd = new();

    /// <summary>The x at which it comes to rest before its port.</summary>
    internal float boatRunPositionX;

    /// <summary>It touches sand.</summary>
    internal bool onSand;

    private const float JointFreq = 10;

    /// <summary>Its greatest lean into its way, in degrees: one for each unit a second.</summary>
    private const float LeanUnderWay = 5;

    /// <summary>The share of the way to that lean that it makes in a step.</summary>
    private const float LeanEasing = 0.1f;

    private static readonly PerRun<BoatDrag?> _instance = new();
    private static readonly Curve AngularCurve = new(new CurveKey(0, 0, 0, 0), new CurveKey(1, 1, 1, 0));

    private WaterSurface? _water;

    /// <summary>The one that sailed out last.</summary>
    public static BoatDrag? instance => _instance.Value.Alive();

    public bool isBoatSelected { get; private set; }

    /// <summary>The child may drag and steer it.</summary>
    public bool isTouchable { get; set; }

    /// <summary>A finger holds it.</summary>
    public bool isDraging { get; private set; }

    public bool isUnderWater { get; private set; }

    public Body rigid => field ??= Get<Body>()!;

    public SortingGroup sortingGroup => field ??= Get<SortingGroup>()!;

    public BoatsAnimation? boatAnimation => field ??= Get<BoatsAnimation>();

    public BoatSounds? boatSounds => field ??= Get<BoatSounds>();

    public TargetJoint joint => field ??= Get<TargetJoint>() ?? SceneObject.Add(new TargetJoint { Enabled = false, Frequency = JointFreq });

    /// <summary>It doesn't turn by itself, and leans into its way instead.</summary>
    internal bool IsRotationFrozen
    {
        get => (rigid.Frozen & BodyAxes.Rotation) != 0;
        set
        {
            if (value != IsRotationFrozen)
                rigid.Frozen ^= BodyAxes.Rotation;
        }
    }

    /// <summary>How far it leans, in degrees to either side.</summary>
    private float Lean => Calc.AngleBetween(0, rigid.Angle);

    private BoatSoundOnWater? WaterSound => Get<BoatSoundOnWater>();

    protected override void OnWake() => ListenUntilDestroyed(SceneTransition.OnBoatsLoaded, SetWater);

    protected override void OnStart() => SetWater();

    protected override void OnStep()
    {
        if (IsRotationFrozen)
            rigid.Angle = Calc.Lerp(Lean, Calc.Clamp(rigid.Velocity.X, -LeanUnderWay, LeanUnderWay), LeanEasing);
        else
            RightItself();
        isUnderWater = _water.Alive()?.HeightAt(Transform.Position.X) is { } surface && Transform.Position.Y < surface;
    }

    /// <summary>Puts it on the water, behind the door.</summary>
    public void BoatInitialize(Vector3 position)
    {
        Transform.Scale = Vector3.One;
        Transform.Position = position;
        Transform.Angle = 0;
        ResetRigidbody();
        ResetComponents();
    }

    public void ResetRigidbody()
    {
        rigid.CenterOfMass = Transform.ToLocal(_centerOfMass.Position);
        rigid.UsesContinuousCollision = true;
        rigid.Frozen = BodyAxes.None;
        ResetRigidbodyVelocity();
    }

    public void ResetComponents()
    {
        (sortingGroup.SortingLayer, sortingGroup.Order) = (ConstantsBoat.defaultLayer, ConstantsBoat.behindDoorOrder);
        Get<BoatRotation>()?.Enabled = true;
        isTouchable = true;
        _wasTouchable = null;
        onSand = false;
        LetGo();
        ResetFrequency();
        joint.Enabled = false;
        WaterSound?.Enabled = true;
        WaterSound?.EnableAudio();
        boatAnimation?.Enabled = true;
        boatAnimation?.OnEnableComponents(true);
        foreach (var spray in SceneObject.GetAllBelow<BoatWaterEffect>(Search.All))
            spray.InitializeParticles();
        drop.boat = rigid;
        bubbles?.Enabled = true;
        bubbles?.InitializeBubbles();
    }

    public void ResetRigidbodyVelocity() => rigid.Stop();

    public void SetWater() => _water = BoatFloat.instance?.water ?? _water;

    /// <summary>The sea's camera follows it.</summary>
    /// <param name="fade">In a glide.</param>
    public void LinkCamera(bool fade) => LinkPositionCamera.Instance?.SetTarget(Transform, fade);

    /// <summary>It has crossed the finish line, and obeys nobody any more.</summary>
    public void Finish()
    {
        isTouchable = false;
        _wasTouchable = null;
        isBoatSelected = false;
        HeroEat.instance?.isActive = false;
        LetGo();
        boatSounds?.DisableAudio();
        WaterSound?.DisableAudio();
    }

    /// <summary>It rests where it is.</summary>
    public void StopBoatMove()
    {
        if (instance == null)
            return;
        joint.Enabled = false;
        if (rigid.Kind == BodyKind.Dynamic)
            rigid.Velocity = Vector2.Zero;
        BoatFloat.instance?.SetFloating(false);
        LetGo();
        ResetRotation();
    }

    /// <summary>Sends away for good whoever rests on it.</summary>
    public void DestroyGull()
    {
        if (birdPlace.Children is [var gull, ..])
            gull.SceneObject.Destroy();
    }

    public void SetTouchable(bool value) => isTouchable = value;

    public void SetIsDraggingBool(bool value) => isDraging = value;

    private void RightItself()
    {
        var lean = Lean;
        var share = AngularCurve.At(MathF.Min(1, MathF.Abs(lean) / AngularMax));
        rigid.AngularVelocity -= MathF.Sign(lean) * AngularMax * share * AngularFactor;
        // Written only when it must be: a body that is set anew in each step never comes to rest.
        if (MathF.Abs(lean) > AngularMax)
            rigid.Angle = MathF.CopySign(AngularMax, lean);
    }
}
