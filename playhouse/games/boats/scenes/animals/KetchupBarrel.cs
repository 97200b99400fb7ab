/*
 * Builds a floating barrel with a hamster, whose show is driven by one animator machine. A boat
 * and a finger reach it by different ways: the trigger area's Hamster component holds the
 * animator, while a touch sets Knock. The squirting clip then calls HamsterKetchupController at
 * set times for voice and ketchup. Make first completes the picture, then lets Anchored.Make put
 * it afloat, and last hangs emitter and boat area on the barrel.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A hamster in a barrel. He pops up when a boat passes, or a finger knocks, and squirts ketchup.</summary>
internal static class KetchupBarrel
{
    /// <summary>
    /// Also goes into _nozzle, so that the ketchup still leaves the bottle when the drawing is
    /// resized.
    /// </summary>
    private const float Size = 0.82f;

    /// <summary>The height at which the barrel hides him.</summary>
    private const float HiddenAt = -1.72f;
    /// <summary>
    /// A bool, unlike Knock: it can stay set through a whole show and is looked at again when the
    /// waving ends.
    /// </summary>
    private const string IsShow = "isShow";
    private const string Knock = "Knock";

    /// <summary>The bottle's nozzle, seen from the water line.</summary>
    private static readonly Vector2 _nozzle = (0.95f * Size, 2.45f * Size);

    /// <summary>The size of the area in which a boat is felt.</summary>
    private static readonly Vector2 _area = (9, 6);

    /// <summary>Now and then he peeps over the rim.</summary>
    private static readonly Clip _hides = new("hides", 6,
        Lift("hamster", (0, HiddenAt), (2.6f, HiddenAt), (2.9f, -1), (4.1f, -1), (4.3f, HiddenAt), (6, HiddenAt)),
        Show("lids", (3.3f, "closed"), (3.42f, null), (3.6f, "closed"), (3.72f, null)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// The squirts at 0.62 and 1.2 come 0.02 seconds before the bottle is squeezed tightest, at
    /// 0.64 and 1.22, and as the body presses down. Whoever moves one of these has to move the
    /// others. He starts from HiddenAt and shoots a little too high, to 0.22, before he settles at
    /// 0.
    /// </summary>
    private static readonly Clip _squirts = new("squirts", 2,
        Call<HamsterKetchupController>(0.02f, static bottle => bottle.EnableAudioSourceFromAnimation()),
        Lift("hamster", (0, HiddenAt), (0.16f, 0.22f), (0.3f, -0.06f), (0.42f, 0), (2, 0)),
        Stretch("hamster",
            (0, 1), (0.16f, 1.1f), (0.3f, 0.95f), (0.42f, 1), (0.62f, 0.92f), (0.75f, 1.04f), (1.2f, 0.92f), (1.33f, 1.04f), (1.6f, 1)),
        Call<HamsterKetchupController>(0.62f, static bottle => bottle.Squirt()),
        Call<HamsterKetchupController>(1.2f, static bottle => bottle.Squirt()),
        Scale("bottle", (0, 1, 1), (0.55f, 1, 1), (0.64f, 0.74f, 1.06f), (0.85f, 1, 1), (1.14f, 1, 1), (1.22f, 0.74f, 1.06f), (1.5f, 1, 1)),
        Turn("bottle", (0, 0), (0.5f, -14), (1.6f, -14), (2, 0)),
        Turn("arm-right", (0, 0), (0.5f, 12), (1.6f, 12), (2, 0)),
        Turn("arm-left", ToAndFro(1.6f, 4, 0, 22, at: 0.3f)),
        Show("mouth", (0.4f, "open"), (1.7f, null)),
        Show("lids", (0.6f, "happy"), (1.7f, null)))
    { SkipsBlend = true };

    /// <summary>He waves after the boat.</summary>
    private static readonly Clip _waves = new("waves", 2,
        Turn("arm-left", ToAndFro(1.6f, 4, 0, 40)),
        Turn("hamster", ToAndFro(2, 2, -3, 3)),
        Show("lids", (1.2f, "closed"), (1.32f, null)));

    /// <summary>
    /// While IsShow stays set, he squirts and waves by turns, 2 seconds each; once it is off, he
    /// hides after the waving. Knock starts the squirting from any state. Has to stand below the
    /// three clips, which it reads as it is initialised.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool(IsShow), Parameter.Trigger(Knock)],
        FromAny = [new("Squirts", Knock) { Blend = 0 }],
        States =
        [
            new("Hides", _hides) { Transitions = [new("Squirts", IsShow) { Blend = 0 }] },
            new("Squirts", _squirts) { Transitions = [new("Waves")] },
            new("Waves", _waves) { Transitions = [new("Squirts", IsShow) { ExitTime = 1 }, new("Hides") { Blend = 0.3f }] },
        ],
    };

    public static Template AsTemplate() => new("Ketchup hamster", Make);

    private static SceneObject Make()
    {
        var picture = Anchored.Picture("ketchup-hamster", Size, _machine);
        // Never null, as Anchored.Picture adds an Animator itself.
        var animator = picture.Get<Animator>()!;
        var voice = picture.Add(new SoundSource { Reach = 18 });
        var ketchup = Ketchup();
        picture.Add(new HamsterKetchupController
        {
            _audioSource = voice,
            _audioClips = [Content.Sound("ketchup-a"), Content.Sound("ketchup-b"), Content.Sound("ketchup-c")],
            _ketchup = ketchup,
        });
        picture.Add(new TouchReaction { _sound = Content.Sound("hamster-hey"), _reaction = () => animator.Set(Knock) });

        var barrel = Anchored.Make("Ketchup hamster", width: 1.6f, picture);
        // Hangs on the barrel and not in the picture, so that the drops keep their own sorting
        // order, in front of the picture's. It rocks along with the barrel all the same.
        barrel.Add("Ketchup", at: _nozzle, ketchup);
        // Centred on the barrel, so a boat is felt from 4.5 to either side.
        barrel.Add("Boat near", new BoxCollider { Size = _area, IsTrigger = true },
            new Hamster { _animator = animator }, new HeroWhaleFun());
        return barrel;
    }

    /// <summary>
    /// With a rate of 0 nothing flows by itself. Drops fade in the last fifth of their life: one
    /// that lives 0.9 seconds begins to at 0.72.
    /// </summary>
    private static ParticleEmitter Ketchup() => new()
    {
        Sprites = [Content.Art("ketchup-drop")],
        Order = SeaSortingOrders.BeforeBoats,
        Shape = new ConeShape { Opening = 24, Width = 0.1f, Angle = -28 },
        Rate = 0,
        Life = (0.9f, 1.3f),
        Speed = (4.5f, 7),
        Size = (0.5f, 1),
        Turn = (0, 360),
        Force = (0, -11),
        ColorOverLife = new Gradient { Alphas = [(0.8f, 1), (1, 0)] },
    };
}
