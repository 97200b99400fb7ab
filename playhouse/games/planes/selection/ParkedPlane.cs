using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>A plane in its hangar: it rolls out before the gate, hops when it is chosen, and rolls back in.</summary>
internal sealed class ParkedPlane : Component
{
    internal Animator _animator = null!;
    internal Animator _pilot = null!;
    internal SortingGroup _group = null!;

    /// <summary>Of its drawing in that of the hangar, behind the gate and before it.</summary>
    private const float SizeInside = 0.64f;
    private const float SizeOutside = 0.88f;

    /// <summary>How much lower it stands once it has rolled out, nearer to the child.</summary>
    private const float StepOut = -0.6f;
    private const float OutSeconds = 0.6f;
    private const float InSeconds = 0.25f;

    /// <summary>The sorting order of a plane that has rolled out, over the front of the hangar.</summary>
    private const int OrderOutside = 1;

    private static readonly NameId _tap = PlaneStateMachine.Tap;
    private static readonly NameId _hello = "HelloColoring";
    private static readonly NameId _happy = "Happy";
    private static readonly NameId _flying = PlaneStateMachine.Flying;

    private readonly PupilAnimator _pupilAnimator = new();

    /// <summary>Takes from a plane and its pilot what is seen of them. The rest of them never wakes.</summary>
    public static ParkedPlane Make(PlaneModel model)
    {
        var plane = Templates.Find(model.Key)!.MakeAsleep();
        plane.Get<PlaneView>()!._hull.Scale = Vector3.One;
        var body = plane.Get<PlaneController>()!.rotatingBody.SceneObject;
        var parked = new ParkedPlane
        {
            _animator = body.Get<Animator>()!,
            _pilot = Seat(plane.GetBelow<HeroPlanes>(Search.All)!, plane),
            _group = new SortingGroup(),
        };
        new SceneObject("Plane", parked, parked._group).Add(body, at: (0, PlaneBuilder.WheelDepth));
        return parked;
    }

    protected override void OnWake() => Place(SizeInside, height: 0);

    protected override void OnFrame() => _pupilAnimator.Look(_animator, null);

    public void RollOut()
    {
        _group.Order = OrderOutside;
        Roll(SizeOutside, StepOut, OutSeconds, Ease.OutBack);
        _animator.Set(_tap);
        _pilot.Set(_hello);
    }

    public void RollIn()
    {
        _group.Order = 0;
        _animator.Set(_flying, (int)AirVehicleFlyingState.None);
        Roll(SizeInside, 0, InSeconds, Ease.InOutSine);
    }

    /// <summary>Jumps for joy, and starts its engine.</summary>
    public void Hop()
    {
        _animator.Set(_flying, (int)AirVehicleFlyingState.StartEngine);
        _animator.Set(_tap);
        _pilot.Set(_happy);
        Tweens.Finish(Transform);
        Transform.JumpLocalTo(Transform.LocalPosition, height: 0.9f, count: 2, seconds: 0.8f);
    }

    private void Place(float size, float height)
    {
        Transform.Scale = (size, size, 1);
        Transform.LocalPosition = (0, height);
    }

    private void Roll(float size, float height, float seconds, Ease ease)
    {
        Tweens.Kill(Transform);
        Transform.ScaleTo(size, seconds).Ease(ease);
        Transform.MoveLocalYTo(height, seconds).Ease(Ease.InOutSine);
    }

    /// <summary>Seats the pilot's drawing and voice in his place.</summary>
    private static Animator Seat(HeroPlanes pilot, SceneObject plane)
    {
        var size = pilot.HeroScale;
        var seat = pilot.SceneObject.Parent!.Add("Seat", PilotVoice.Make());
        seat.Transform.Scale = (size, size, 1);
        pilot.heroAnimator.SceneObject.Add(new SortingGroup());
        seat.Add(new PlaneCharachter { characterSit = seat.Transform }).SetCharacter(pilot.heroAnimator);
        pilot.SceneObject.SetParent(plane, Keep.Local);
        return pilot.heroAnimator;
    }
}
