using Playhouse.Games.Vehicles;
using Playhouse.Services;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Boats;

/// <summary>The end of the way: the boat glides to its berth, the hero jumps out, a photo is taken, and the garage opens.</summary>
public sealed class Finish : Component, ITriggerEnter
{
    internal Transform _boatPosition = null!;

    /// <summary>Where the hero lands on the quay.</summary>
    internal Transform _heroPosition = null!;

    /// <summary>Leads the camera from the boat to <see cref="_view"/>.</summary>
    internal Transform _cameraPosition = null!;

    /// <summary>From where the boat, the hero and the quay are in the picture.</summary>
    internal Transform _view = null!;

    /// <summary>The factor by which the camera's size grows for that picture.</summary>
    internal float _viewSize;

    /// <summary>Its first slope becomes the boat's own speed.</summary>
    internal Curve _boatMoveCurve = null!;
    internal readonly SceneEvent _onFinish = new();
    internal StickerChest _chest = null!;

    /// <summary>A boat that is farther above or below the water line first comes back to it.</summary>
    private const float FarFromWater = 3;
    private const float GlideSeconds = 5.5f;
    private const float ReturnSeconds = 2;
    private const float GlideAfterReturnSeconds = 3;
    private const float JumpSeconds = 1;
    private const float ViewSeconds = 2;
    private const float ChestDelay = 4;
    private const float PhotoDelay = 3;
    private const float PhotoSeconds = 4;

    /// <summary>With a steeper start, the glide would pass the berth and come back.</summary>
    private const float SteepestStart = 3;

    /// <summary>How much larger the hero is seen on the quay than on board.</summary>
    private const float Nearer = 1.3f;

    private static readonly PerRun<SceneEvent> _onFinishAll = new(static () => new());
    private static readonly PerRun<bool> _isFinish = new();

    /// <summary>The boat has crossed the line: whatever acts on it stops.</summary>
    public static IEventSource<Action> onFinish => _onFinishAll.Value;

    public static bool isFinish { get => _isFinish.Value; private set => _isFinish.Value = value; }

    protected override void OnWake() => isFinish = false;

    public void OnTriggerEnter(Collider other)
    {
        if (!IsBoat(other) || isFinish || other.Get<BoatDrag>() is not { } boat)
            return;
        UserPreferences.Instance.onMove = true;
        _onFinish.Raise();
        _onFinishAll.Value.Raise();
        SetBoatOnFinish(boat);
        this.Timeout(GlideSeconds, () => HeroJumpOut(boat));
        _chest.EnabeChest(GetPhoto);
    }

    /// <summary>A loose thing that comes over the line is taken from the finger that holds it.</summary>
    public bool IsBoat(Collider other)
    {
        if (other.Get<ObjectDrag>() is not { } thing)
            return other.SceneObject.Tag == ConstantsBoat.boatTag;
        thing.SetInActive();
        return false;
    }

    public void SetBoatOnFinish(BoatDrag boat)
    {
        isFinish = true;
        AppTrackQ7.Current?.SendEventOneParam(ConstantsAnalyticsQ7.VehiclesEndRoad);
        boat.Finish();
        boat.drop.BoatMassReset();
        BoatFloat.instance?.SetFloating(false);
        BoatData.instance?.FromMiniGame = false;
        MoveToFinishPoint(boat);
        if (LinkPositionCamera.Instance is { } camera)
            camera.boatOffsetEnabled = camera.xLimitation = false;
        Hero.instance?.canChangeActivityState = false;
        boat.boatAnimation?.ResetState();
    }

    /// <summary>A boat that comes from high above or deep below reaches the water on half of the way.</summary>
    public void MoveToFinishPoint(BoatDrag boat)
    {
        var berth = _boatPosition.Position.X;
        if (MathF.Abs(boat.Transform.Position.Y - boat.yPosition) > FarFromWater)
        {
            var halfway = (boat.Transform.Position.X + berth) / 2;
            boat.JointMove(halfway, boat.yPosition, ReturnSeconds, enableDelay: 0, byY: true, jointEnabled: true);
            this.Timeout(ReturnSeconds, () => GlideTo(berth, boat, GlideAfterReturnSeconds));
        }
        else
        {
            GlideTo(berth, boat, GlideSeconds);
        }
        this.Timeout(ChestDelay, () => _chest.canOpen = true);
    }

    private void GlideTo(float berth, BoatDrag boat, float seconds)
    {
        var slope = boat.rigid.Velocity.X * seconds / (berth - boat.Transform.Position.X);
        _boatMoveCurve[0] = _boatMoveCurve[0] with { Out = Calc.Clamp(slope, 1, SteepestStart) };
        boat.JointMove(berth, boat.yPosition, seconds, enableDelay: 0, byY: false, jointEnabled: false, _boatMoveCurve);
    }

    public void HeroJumpOut(BoatDrag boat)
    {
        boat.DestroyGull();
        if (Hero.instance is { } hero)
        {
            hero.Jump(_heroPosition.Position + (0, HeightOf(hero) * Nearer), power: 3, JumpSeconds, boat.Transform, local: false);
            hero.Transform.ScaleTo(hero.Transform.Scale * Nearer, JumpSeconds);
            this.Timeout(JumpSeconds / 2, () => hero.Transform.SetParent(_heroPosition));
            this.Timeout(JumpSeconds, () =>
            {
                hero.SetOnBoatOrder(false);
                PlayHeroRandomAnimation();
            });
        }
        BoastFinishFireworks.instance?.StartFireWorks();
        _cameraPosition.Position = boat.Transform.Position;
        if (LinkPositionCamera.Instance is { } camera)
        {
            camera.SetTarget(_cameraPosition, fade: true);
            var size = camera.Get<Camera>()!.Size;
            camera.ZoomOut(size, size * _viewSize, ViewSeconds);
        }
        _cameraPosition.MoveTo(_view.Position, ViewSeconds).Ease(Ease.InOutSine);
        if (!_chest.IsEnabled())
            this.Timeout(PhotoDelay, GetPhoto);
    }

    public void PlayHeroRandomAnimation()
    {
        Hero.instance?.SetIntAnimation("random", Chance.Range(0, 2));
        Hero.instance?.SetBoolAnimation("isFinish", true);
    }

    public void GetPhoto()
    {
        StartCoroutine(TakePhoto());
        PlayHeroRandomAnimation();
    }

    public IEnumerator<Wait> TakePhoto()
    {
        BoatData.instance?.CurrentBoatDrag?.joint.Enabled = true;
        Photograph.instance?.ShowPhoto(0, PhotoSeconds);
        yield return Wait.Seconds(PhotoSeconds);
        if (!GlobalSceneManager.IsChangingScenes)
            // The boathouse shows itself once its hero is there: the old one has stayed ashore.
            GlobalSceneManager.Instance.LoadSceneWithSceneTransition(
                ConstantsBoat.GetScenePathByName(ConstantsBoat.GarageScene), canHideLoadingScreen: false);
    }

    /// <summary>How far his place is above his feet, however he sits.</summary>
    private static float HeightOf(Hero hero)
    {
        if (hero.SceneObject.GetBelow<Figure>() is not { Data: { } drawing } figure)
            return 0;
        var feet = drawing.Parts.Where(part => part.Name.StartsWith("leg", StringComparison.Ordinal) && part.Sprite != null)
            .Select(leg => leg.Position.Y + leg.Sprite!.Shape.Min.Y).DefaultIfEmpty().Min();
        return -hero.Transform.ToLocal(figure.Transform.ToWorld((0, feet))).Y * hero.Transform.WorldScale.Y;
    }
}
