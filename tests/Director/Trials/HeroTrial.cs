using Playhouse.Games.MagicSchool;
using Playhouse.Core;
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

    /// <summary>Stands in for whoever colours the raccoon in the game.</summary>
    private sealed class ChangesColor : Component
    {
        private static readonly Color[] _colors = [Color.Parse("#ff9fb6"), Color.Parse("#8ccf5a"), Color.Parse("#ffd34e"), Color.Parse("#5fb4e0"), Color.Parse("#c79bff")];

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
            foreach (var part in (string[])["tail", "leg-left", "leg-right", "body", "arm-left", "arm-right", "face", "ear-left", "ear-right"])
                Get<Figure>()!.Part(part).Get<SpriteRenderer>()!.Color = color;
        }
    }
}
