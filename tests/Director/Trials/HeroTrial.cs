using Playhouse.Games.MagicSchool;
using Stage;

namespace Director.Trials;

/// <summary>The school's raccoon alone. A tap on a name, such as "tap PotionsOrange", sets that trigger.</summary>
internal sealed class HeroTrial : Trial
{
    protected internal override IReadOnlyList<string> Packs => ["magic_school", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders => ["magic_school/hero"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Size = 4.5f, Background = Color.Parse("#f3e7c9") });
        var raccoon = new SchoolRaccoon();
        root.Add("Hero", at: (0, -3), new SortingGroup()).Add(raccoon.Body);
        var animator = raccoon.Body.Get<Animator>()!;
        var triggers = animator.Parameters.Where(parameter => parameter.Kind == ParameterKind.Trigger).ToArray();
        for (var i = 0; i < triggers.Length; i++)
        {
            var trigger = triggers[i];
            var (row, isRight) = (i % ((triggers.Length + 1) / 2), i >= (triggers.Length + 1) / 2);
            root.Add(trigger.Name, at: (isRight ? 6.8f : -6.8f, 4 - row * 0.46f),
                new Label { Text = trigger.Name, FontSize = 34, Color = Color.Parse("#5b4048") },
                new BoxCollider { Size = (2.4f, 0.44f) },
                new TapGesture { Tapped = new SceneEvent(() => animator.Set(trigger.Id)) });
        }
    }
}
