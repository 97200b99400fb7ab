using Playhouse.Core;
using Playhouse.Games.MagicSchool;
using Stage;

namespace Director.Trials;

/// <summary>The school's hall, and a button for each wand's magic, as in "tap FrogsWand". "tap End" ends it.</summary>
internal sealed class HallMagicTrial : SchoolScene
{
    private static readonly (string Name, Action Swing)[] _wands =
    [
        ("FireworksWand", () => Signals.Get<MagicWandEnableFireworksSignal>().Dispatch()),
        ("ButterfliesWand", () => Signals.Get<MagicWandEnableButterfliesSignal>().Dispatch()),
        ("LinesWand", () => Signals.Get<MagicWandEnableMagicLinesSignal>().Dispatch()),
        ("FrogsWand", () => Signals.Get<MagicWandEnableFrogsSignal>().Dispatch()),
        ("BubblesWand", () => Signals.Get<MagicWandEnableBubblesSignal>().Dispatch()),
        ("WhirlwindWand", () => Signals.Get<MagicWandEnableHurricaneSignal>().Dispatch()),
        ("GhostsWand", () => Signals.Get<MagicWandEnableGhostsSignal>().Dispatch()),
        ("BalloonsWand", () => Signals.Get<MagicWandEnableBalloonsSignal>().Dispatch()),
        ("End", () => Signals.Get<HeroAnimationEndSignal>().Dispatch()),
    ];

    protected internal override string Pack => "magic_school";

    protected override void Build(SceneObject root)
    {
        base.Build(root);
        var row = root.Add("Wands", new Canvas { Order = 150 });
        for (var i = 0; i < _wands.Length; i++)
        {
            var (name, swing) = _wands[i];
            row.Add(name, LayoutRect.At(Alignment.Top, ((i - 4) * 170 + 120, -12), (166, 40)),
                new Button { Clicked = new SceneEvent(swing) },
                new Label { Text = name.Replace("Wand", ""), FontSize = 30, Color = Color.Parse("#fff6e3") });
        }
    }
}
