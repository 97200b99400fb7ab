using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>The raccoon in his plane's hat, with goggles and scarf, and all that he gets after a landing.</summary>
internal static class PilotTemplate
{
    /// <summary>His scale in the plane. Beside it, nearer to the child, it is 1.</summary>
    private const float SizeAboard = 2;

    /// <summary>The scale of his drawing, which fits those of the planes at 0.9.</summary>
    private const float FigureScale = 0.9f / SizeAboard;

    private const float RestSeconds = 7;

    /// <summary>How far his pupils go, at the size that he has in the garage.</summary>
    private const float PupilReach = 0.09f;

    /// <summary>From the middle of the road, so that he stands before the plane.</summary>
    private const float BeforePlane = 0.55f;

    // From the middle of his drawing, in its own units.
    private static readonly Vector2 _hips = (-0.18f, -2.16f);
    private static readonly Vector2 _face = (0, 1.1f);
    private static readonly Vector2 _mouth = (0.16f, 0.3f);
    private static readonly Vector2 _feet = (0, -3.3f);
    private static readonly Vector2 _size = (4.4f, 6.8f);

    private const float HeadRadius = 1.9f;

    /// <summary>The radius in which he notices what is brought to him, in his own units.</summary>
    private const float MouthReach = 2.6f;
    private const int BeforeFace = 6;

    public static SceneObject Make(string hatDrawing)
    {
        var raccoon = Draw(hatDrawing);
        var figure = raccoon.Get<Figure>()!;
        var pilot = new SceneObject("Pilot", new SortingGroup { Order = HeroPlanes.OrderAboard });
        pilot.Transform.Scale = (SizeAboard, SizeAboard, 1);
        pilot.Add(raccoon, at: -_hips * FigureScale);
        pilot.Add(new HeroPlanesStalkingEyes { eyes = [EyeOf("left"), EyeOf("right")] });
        pilot.Add(PilotVoice.Make());
        pilot.Add(new HeroPlanesParticle { _eatParticle = pilot.Add("Crumbs", at: PlaceOf(_mouth), Crumbs()).Get<ParticleEmitter>() });
        pilot.Add(new PlayerActivity { _longInactivityDuration = RestSeconds });
        FinishPrizes.AddStars(pilot);
        SceneObject[] outside = [figure.Part("tail"), AddTouch(pilot)];
        foreach (var thing in outside)
            thing.Active = false;
        pilot.Add(new HeroPlanes
        {
            heroAnimator = raccoon.Add(new Animator(PilotStateMachine.Machine)),
            _outside = outside,
            heroFocusPoint = pilot.Add("Focus", at: PlaceOf(_face)).Transform,
            heroFaceCollider = AddFace(pilot),
            finishJumpEndHeight = PlaneBuilder.Road + ConstantsPlanes.roadNewPositionY - BeforePlane - PlaceOf(_feet).Y,
            _heroScale = SizeAboard,
            _clashAnimationCount = PilotStateMachine.Clashes,
            _headPlace = PlaceOf(_face),
            _headRadius = HeadRadius * FigureScale,
            _stickerPoint = FinishPrizes.AddSticker(pilot),
        });
        AddMouth(pilot);
        return pilot;

        Eye EyeOf(string side) => new(figure.Part($"eye-{side}").Transform, figure.Part($"pupil-{side}").Transform, PupilReach);
    }

    /// <summary>The raccoon alone.</summary>
    internal static SceneObject Draw(string hatDrawing)
    {
        var raccoon = Content.Figure("raccoon", FigureScale);
        var figure = raccoon.Get<Figure>()!;
        var hat = Content.Figure($"planes/{hatDrawing}");
        var scarf = Content.Figure("planes/pilot-scarf");
        figure.Put("hat", hat);
        // So that his own movements pull them down.
        hat.Get<Figure>()!.Part("goggles").SetParent(figure.Part("hat"));
        figure.Put("costume", scarf);
        HeroHeadEffects.AddTo(figure.Part("head"));
        HeroHeadEffects.Add(figure.Part("head"), "tongue", "planes/pilot-tongue", at: (0.16f, 0.32f));
        HeroHeadEffects.Add(figure.Part("head"), "blush", "planes/pilot-blush", at: (0.03f, 0.28f));
        // The scarf lies over his arms' shoulders and under his chin, and his paws reach before his face.
        Raise(scarf, 1);
        Raise(figure.Part("head"), 2);
        foreach (var arm in (string[])["arm-left", "arm-right"])
            Raise(figure.Part(arm), 3);
        raccoon.Add(new ScarfFlutter
        {
            _ends =
            [
                EndOf(scarf, "end-a", hangs: 62, swing: 7, lag: 0), EndOf(scarf, "tip-a", hangs: 12, swing: 14, lag: 1.2f),
                EndOf(scarf, "end-b", hangs: 78, swing: 8, lag: 0.8f), EndOf(scarf, "tip-b", hangs: 8, swing: 16, lag: 2),
                EndOf(hat, "flap-left", hangs: 0, swing: 7, lag: 1), EndOf(hat, "flap-right", hangs: 0, swing: 7, lag: 1.6f),
            ],
        });
        return raccoon;
    }

    private static ScarfFlutter.End EndOf(SceneObject cloth, string part, float hangs, float swing, float lag) =>
        new(cloth.Get<Figure>()!.Part(part).Transform, hangs, swing, lag);

    private static void Raise(SceneObject part, int order)
    {
        foreach (var renderer in part.GetAllBelow<Renderer>(Search.All))
            renderer.Order += order;
    }

    private static Vector2 PlaceOf(Vector2 ofDrawing) => (ofDrawing - _hips) * FigureScale;

    /// <summary>Beside the plane he is ticklish.</summary>
    private static SceneObject AddTouch(SceneObject pilot) => pilot.Add("Touch", at: PlaceOf(Vector2.Zero),
        new BoxCollider { Size = _size * FigureScale, IsTrigger = true },
        new TouchReaction { _reaction = static () => HeroPlanes.instance?.PlayRandomLaughAnimation() });

    private static Collider AddFace(SceneObject pilot)
    {
        var face = new CircleCollider { Radius = HeadRadius * FigureScale, IsTrigger = true };
        var place = pilot.Add("Face", at: PlaceOf(_face), face);
        (place.Tag, place.Layer) = (ConstantsPlanes.playerFace, Layers.SkyThings);
        return face;
    }

    private static void AddMouth(SceneObject pilot)
    {
        var mouth = pilot.Add("Mouth", at: PlaceOf(_mouth), new CircleCollider { Radius = MouthReach, IsTrigger = true });
        mouth.Layer = Layers.SkyThings;
        mouth.Add(new HeroPlanesEat { MouthPosition = mouth.Transform });
    }

    private static ParticleEmitter Crumbs() => new()
    {
        Sprites = [Content.Art("confetti")],
        PlayOnEnable = false,
        Loops = false,
        Order = BeforeFace,
        // In the world the plane would leave them behind before they are seen.
        InWorld = false,
        Shape = new ConeShape { Opening = 150, Width = 0.3f },
        Duration = 1.2f,
        Rate = 16,
        Life = (0.4f, 0.6f),
        Speed = (1.5f, 3),
        Size = (0.3f, 0.6f),
        Turn = (0, 360),
        Spin = (-300, 300),
        Force = (0, -11),
    };
}
