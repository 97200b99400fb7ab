using Playhouse.Core;
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials;

/// <summary>What parents see first. The raccoon greets everybody, and its button brings the window back.</summary>
internal sealed class PrivacyTrial : SceneDefinition
{
    /// <summary>Groups and things of the drawing, and how they sound.</summary>
    private static readonly (string Part, string Sound)[] _meadow =
    [
        ("sun", "sparkle"), ("balloon", "boing"), ("sailboat", "bell"), ("house", "knock"), ("crown", "rustle"),
        ("sheep-left", "baa"), ("sheep-right", "baa"),
    ];

    protected internal override string Pack => "meadow";

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        var raccoon = Figure("raccoon", scale: 0.55f);
        var animator = raccoon.Add(new Animator(AnimatorMachine.Reactions("idle", "wave")));
        raccoon.Add(new TouchReaction { _sound = Sound("giggle"), _reaction = Greet });

        root.Add("Air", new BoxCollider { Size = (19.2f, 10.8f) }, new TouchReaction { _sound = Sound("tap"), _reaction = Greet });
        var meadow = root.Add(Figure("meadow")).Get<Figure>()!;
        foreach (var (part, sound) in _meadow)
            meadow.Part(part).Add(new TouchReaction { _sound = Sound(sound) });
        root.Add(raccoon, at: (7.9f, -3.1f));

        var window = root.Add(PrivacyWindow.Make());
        window.Find("Popup")!.Add(new TouchReaction { _sound = Sound("tap"), _reaction = Greet });
        root.Add("Hud", new Canvas()).Add("Again", LayoutRect.At(Alignment.TopLeft, (30, -30), (150, 150)),
            new Button { Clicked = new SceneEvent(window.Get<PrivacyPolicyWindow>()!.ShowWindow) },
            new FigureFrame { Figure = Figure("button-settings") });

        void Greet() => animator.Set("wave");
    }
}
