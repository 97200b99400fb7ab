using Playhouse.Core;
using Playhouse.Games.MagicSchool;
using Stage;

namespace Director.Trials;

/// <summary>
/// The school's raccoon alone. A tap on a name, such as "tap PotionsOrange", sets that trigger, turns a bool over, switches a layer
/// on or off, gives it another color, puts a cloth on, or lets it lean as if it were carried.
/// </summary>
internal sealed class HeroTrial : Trial
{
    private const int Rows = 24;

    private readonly List<(string Name, Action Act)> _buttons = [];

    protected internal override IReadOnlyList<string> Packs => ["magic_school", "clothes", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders => ["magic_school/hero", "magic_school/panel", "clothes"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Size = 4.5f, Background = Color.Parse("#f3e7c9") });
        root.Add("Hubs", new DressingEvents());
        foreach (var manager in SchoolSounds.Managers)
            manager.Make(root);
        var raccoon = new SchoolRaccoon();
        HeroClothes.AddTo(raccoon);
        var hero = root.Add("Hero", at: (0, -3), new SortingGroup());
        hero.Add(raccoon.Lean);
        hero.Add(raccoon.Body);

        var animator = raccoon.Body.Get<Animator>()!;
        foreach (var parameter in animator.Parameters)
            if (parameter.Kind == ParameterKind.Trigger)
                _buttons.Add((parameter.Name, () => animator.Set(parameter.Id)));
            else if (parameter.Kind == ParameterKind.Bool)
                _buttons.Add((parameter.Name, () => animator.Set(parameter.Id, !animator.GetBool(parameter.Id))));
        foreach (var layer in animator.Layers)
            _buttons.Add(($"Layer{layer.Name}", () => Switch(layer)));

        _buttons.Add(("Arrive", () => animator.Play("Arriving", animator.LayerIndex("Arrival"), blend: 0)));

        _buttons.Add(("LeanLeft", () => Lean(raccoon, 0)));
        _buttons.Add(("LeanNot", () => Lean(raccoon, 0.5f)));
        _buttons.Add(("LeanRight", () => Lean(raccoon, 1)));

        _buttons.Add(("ColorsDefault", Signals.Get<HeroChangeToDefaultColorSignal>().Dispatch));
        _buttons.Add(("ColorsBlack", raccoon.Body.Get<HeroColorChange>()!.ChangeToBlackColor));
        _buttons.Add(("ColorsRandom", Signals.Get<HeroChangeToRandomColorSignal>().Dispatch));

        var clothes = raccoon.Body.Get<HeroClothesContainer>()!;
        foreach (var cloth in (HeroCloth[])[.. clothes.hats[1..], .. clothes.faceAttributes[1..], .. clothes.bodyCostumes[1..]])
            _buttons.Add(($"{cloth.name}", () => Wear(cloth)));

        for (var i = 0; i < _buttons.Count; i++)
            AddButton(root, i, _buttons[i].Name, _buttons[i].Act);

        void Switch(LayerPlayer layer)
        {
            layer.Weight = 1 - layer.Weight;
            animator.Reset();
        }
    }

    private static void Wear(HeroCloth cloth)
    {
        var hub = DressingEvents.instance!;
        var dropped = new DressingDraggableCloth { _clothName = cloth.name, _clothType = cloth.type };
        hub.SetCurrentMovingCloth(dropped);
        hub.DropClothAtPosition.Raise((HeroDressing.instance!.GetSlotByType(cloth.type)!.Transform.Position, dropped));
    }

    private static void Lean(SchoolRaccoon raccoon, float inclination)
    {
        raccoon.Lean.Get<Animator>()!.Set("Inclination", inclination);
        foreach (var limb in raccoon.Limbs)
            (limb.Enabled, limb.Weight) = (true, 1);
    }

    private static void AddButton(SceneObject root, int index, string name, Action act)
    {
        var (column, row) = (index / Rows, index % Rows);
        root.Add(name, at: (column % 2 == 0 ? -6.9f + column * 1.1f : 6.9f - (column - 1) * 1.1f, 4.2f - row * 0.36f),
            new Label { Text = name, FontSize = 18, Color = Color.Parse("#5b4048") },
            new BoxCollider { Size = (2, 0.34f) },
            new TapGesture { Tapped = new SceneEvent(act) });
    }
}
