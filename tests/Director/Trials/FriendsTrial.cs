using Playhouse.Games.Dressing;
using Playhouse.Games.MagicSchool;
using Stage;

namespace Director.Trials;

/// <summary>
/// The four heroes of the dressing game. A tap on a name sets that trigger or turns that bool over, for all of them; "Idle0" and its like
/// play what they do by themselves, "Pose0" what their photo copies do, and a cloth's name puts it on, or takes it off again.
/// </summary>
internal sealed class FriendsTrial : Trial
{
    private const int Columns = 10;
    private const float Size = 0.72f;
    private const float Height = 0.75f;

    private readonly List<(string Name, Action Act)> _buttons = [];
    private readonly List<Friend> _friends = [];
    private readonly List<Friend> _copies = [];

    protected internal override IReadOnlyList<string> Packs => ["dressing", "clothes", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders => ["dressing/friends", "clothes"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Size = 4.5f, Background = Color.Parse("#d6f1fc") });
        var copies = root.Add("Copies");
        foreach (var hero in (HeroName[])[HeroName.Raccoon, HeroName.Cat, HeroName.Tiger, HeroName.Panda])
        {
            var x = ((int)hero - 1.5f) * 3.8f;
            var friend = Friend.Make(hero, Size);
            _friends.Add(friend);
            root.Add($"{hero}", at: (x, Height), new SortingGroup()).Add(friend.Body);
            var copy = Friend.ForPhoto(hero, Size);
            _copies.Add(copy);
            copies.Add($"{hero}", at: (x, Height), new SortingGroup()).Add(copy.Body);
        }
        copies.Active = false;

        AddParameters();
        _buttons.Add(("Reset", () => ForAll(animator =>
        {
            animator.PlayFrom("Reset", 0, 0);
            animator.PlayFrom("Reset", 0, 1);
        })));
        _buttons.Add(("OtherRoom", () => ForAll(animator =>
        {
            foreach (var layer in animator.Layers.Take(2))
                layer.Weight = 1 - layer.Weight;
        })));
        for (var i = 0; i < 3; i++)
            AddIdle(i);
        for (var i = 0; i < 4; i++)
            AddPose(copies, i);
        foreach (var cloth in Enum.GetValues<Playhouse.Games.Dressing.ClothName>().Where(c => c > Playhouse.Games.Dressing.ClothName.Default))
            _buttons.Add(($"{cloth}", () => Wear($"{cloth}")));

        for (var i = 0; i < _buttons.Count; i++)
            AddButton(root, i, _buttons[i].Name, _buttons[i].Act);
    }

    private void AddParameters()
    {
        foreach (var parameter in _friends[0].Body.Get<Animator>()!.Parameters)
            if (parameter.Kind == ParameterKind.Trigger)
                _buttons.Add((parameter.Name, () => ForAll(animator => animator.Set(parameter.Id))));
            else if (parameter.Kind == ParameterKind.Bool)
                _buttons.Add((parameter.Name, () => ForAll(animator => animator.Set(parameter.Id, !animator.GetBool(parameter.Id)))));
    }

    private void AddIdle(int index) => _buttons.Add(($"Idle{index}", () =>
    {
        foreach (var friend in _friends)
            friend.Body.Get<Animator>()!.Play(FriendMoves.Of(Enum.Parse<HeroName>(friend.Body.Name)).Idles[index].Name);
    }));

    private void AddPose(SceneObject copies, int index) => _buttons.Add(($"Pose{index}", () =>
    {
        copies.Active = true;
        foreach (var friend in _friends)
            friend.Body.Active = false;
        foreach (var animator in _copies.Select(copy => copy.Body.Get<Animator>()!))
        {
            animator.Set("RandomBodyIndex", index);
            animator.Set("BodyEmotion");
            animator.Set("FaceEmotion");
        }
    }));

    private void ForAll(Action<Animator> act)
    {
        foreach (var friend in _friends)
            act(friend.Body.Get<Animator>()!);
    }

    private void Wear(string cloth)
    {
        foreach (var friend in _friends.Concat(_copies))
            Wear(friend.Dressed, cloth);
    }

    private static void Wear(DressedFigure hero, string cloth)
    {
        foreach (var part in hero.Hang(cloth))
            part.Active = true;
        if (cloth.StartsWith("Hat"))
            foreach (var tuft in hero.Tuft)
                tuft.Active = false;
        if (!cloth.StartsWith("BodyCostume"))
            return;
        foreach (var mark in hero.Marks)
            mark.Active = false;
        var colors = CostumeColors.Of(cloth);
        hero.Arms.Paint(colors.Arm);
        hero.Legs.Paint(colors.Leg);
        hero.FootTops.Paint(colors.FootTop);
        hero.FootBottoms.Paint(colors.FootBottom);
        hero.BodyBottom.Paint(colors.BodyBottom);
    }

    private static void AddButton(SceneObject root, int index, string name, Action act)
    {
        var (row, column) = (index / Columns, index % Columns);
        root.Add(name, at: ((column - 4.5f) * 1.58f, -2.6f - row * 0.24f),
            new Label { Text = name, FontSize = 11, Color = Color.Parse("#5b4048") },
            new BoxCollider { Size = (1.5f, 0.22f) },
            new TapGesture { Tapped = new SceneEvent(act) });
    }
}
