using Playhouse.Core;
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
        raccoon.Body.Add(new ChangesColor());
        var animator = raccoon.Body.Get<Animator>()!;
        var triggers = animator.Parameters.Where(parameter => parameter.Kind == ParameterKind.Trigger).ToArray();
        var rows = (triggers.Length + 1) / 2;
        var height = 8.4f / rows;
        for (var i = 0; i < triggers.Length; i++)
        {
            var trigger = triggers[i];
            root.Add(trigger.Name, at: (i < rows ? -6.5f : 6.5f, 4.1f - i % rows * height),
                new Label { Text = trigger.Name, FontSize = 64 * height, Color = Color.Parse("#5b4048") },
                new BoxCollider { Size = (2.4f, height) },
                new TapGesture { Tapped = new SceneEvent(() => animator.Set(trigger.Id)) });
        }
    }

    /// <summary>Stands in for whoever colours the raccoon in the game.</summary>
    private sealed class ChangesColor : Component
    {
        private static readonly Color[] _colors = [.. new[] { "#ff9fb6", "#8ccf5a", "#ffd34e", "#5fb4e0", "#c79bff" }.Select(Color.Parse)];

        private static readonly string[] _parts =
            ["tail", "leg-left", "leg-right", "body", "arm-left", "arm-right", "face", "ear-left", "ear-right"];

        private int _next;

        protected internal override void OnStart()
        {
            Signals.Get<HeroChangeToRandomColorSignal>().AddListener(TakeNext);
            Signals.Get<HeroChangeToDefaultColorSignal>().AddListener(TakeDefault);
        }

        protected internal override void OnDestroy()
        {
            Signals.Get<HeroChangeToRandomColorSignal>().RemoveListener(TakeNext);
            Signals.Get<HeroChangeToDefaultColorSignal>().RemoveListener(TakeDefault);
        }

        private void TakeNext() => Paint(_colors[_next++ % _colors.Length]);

        private void TakeDefault() => Paint(Color.White);

        private void Paint(Color color)
        {
            foreach (var part in _parts)
                Get<Figure>()!.Part(part).Get<SpriteRenderer>()?.Color = color;
        }
    }
}
