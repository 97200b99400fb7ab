namespace Playhouse.Games.MagicSchool;

/// <summary>The drawn raccoon, and those of its parts that others than its movements reach for.</summary>
internal sealed class SchoolRaccoon
{
    /// <summary>Of the drawing, whose feet then stand on its object's origin. The raccoon is about 5 units high.</summary>
    private const float Size = 0.75f;

    private readonly Figure _figure;

    public SchoolRaccoon()
    {
        Body = Content.Figure("shared/raccoon", Size);
        Body.Name = "Raccoon";
        Body.Transform.LocalPosition = (0, 3.3f * Size);
        _figure = Body.Get<Figure>()!;
        PotionAnswers.AddProps(_figure);
        CrystalAnswers.AddProps(_figure);
        FoodAnswers.AddProps(_figure);
        Wands = WandAnswers.AddProps(_figure);
        Body.Add(new Animator(HeroMachine.Machine));
        Body.Add(new HeroSounds
        {
            _heroSoundConfiguration = new HeroSoundConfiguration { _heroSounds = HeroVoice.Items },
            _laughSounds = HeroLife.Laughs,
        });
        Lean = Body.Add("Lean", new Animator(new AnimatorMachine { Parameters = [Parameter.Float("Inclination", 0.5f)], States = ["none"] }));
    }

    /// <summary>What is drawn, with its <see cref="Animator"/> and its <see cref="HeroSounds"/>. It leans as a whole while the raccoon is carried.</summary>
    public SceneObject Body { get; }

    /// <summary>Its animator turns "Inclination" (0 left, 0.5 upright, 1 right) into places for the <see cref="Limbs"/>.</summary>
    public SceneObject Lean { get; }

    /// <summary>Switched off until the raccoon is carried.</summary>
    public Constraint[] Limbs { get; } = [];

    /// <summary>Switched off until there is something to watch.</summary>
    public Constraint[] Pupils { get; } = [];

    public WatchingObject[] Eyes { get; } = [];

    /// <summary>All of them hidden.</summary>
    public HeroMagicWand[] Wands { get; }

    public HeroRendererContainer Fur { get; } = new();
}
