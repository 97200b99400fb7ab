using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The drawn raccoon, and those of its parts that others than its movements reach for.</summary>
internal sealed class SchoolRaccoon
{
    /// <summary>The drawing's scale, at which the raccoon is about 5 units high.</summary>
    public const float Size = 0.75f;

    /// <summary>Where they stand, measured on the unscaled drawing.</summary>
    public static readonly Vector3 Feet = (0, -3.3f);

    private readonly Figure _figure;

    public SchoolRaccoon()
    {
        Body = RaccoonDrawing.Make(Size);
        Body.Transform.LocalPosition = -Feet * Size;
        _figure = Body.Get<Figure>()!;
        HeroProps.AddTo(_figure);
        Fur = RaccoonDrawing.FurOf(Body);
        Fur.UpdateColors(HeroColors.Default);
        PotionAnimations.AddProps(_figure);
        CrystalAnimations.AddProps(_figure);
        FoodAnimations.AddProps(_figure);
        Wands = WandAnimations.AddProps(_figure);
        Body.Add(new Animator(HeroStateMachine.Machine));
        Body.Add(new HeroArrival());
        Body.Add(new HeroSounds
        {
            _heroSoundConfiguration = new HeroSoundConfiguration { _heroSounds = HeroVoice.Items },
            _laughSounds = HeroIdleSounds.Laughs,
        });
        Lean = HeroSwing.Make();
        Limbs = HeroSwing.Tie(_figure, Lean);
        Eyes = new FigureEyes(_figure);
    }

    /// <summary>
    /// What is drawn, with its <see cref="Animator"/> and its <see cref="HeroSounds"/>. It leans as a whole while the raccoon is carried.
    /// </summary>
    public SceneObject Body { get; }

    /// <summary>
    /// To stand beside the body. Its animator turns "Inclination" (0 left, 0.5 upright, 1 right) into the way in which the
    /// <see cref="Limbs"/> hang.
    /// </summary>
    public SceneObject Lean { get; }

    /// <summary>Switched off until the raccoon is carried.</summary>
    public Constraint[] Limbs { get; }

    public FigureEyes Eyes { get; }

    /// <summary>All of them hidden.</summary>
    public HeroMagicWand[] Wands { get; }

    public HeroRendererContainer Fur { get; }
}
