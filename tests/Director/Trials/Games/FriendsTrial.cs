using Playhouse.Games.Dressing;
using Stage;

namespace Director.Trials;

/// <summary>
/// The four heroes of the dressing game. A tap on a name sets that trigger or turns that bool over, for all of them. "Idle0" and its like
/// play what they do by themselves, "Pose0" the poses of their photo copies, "OtherRoom" how they stand while they are dressed; a cloth's
/// name puts it on.
/// </summary>
internal sealed class FriendsTrial : Trial
{
    private const int Columns = 10;
    private const float Size = 0.72f;

    private readonly List<(string Name, Action Act)> _buttons = [];

    private Friend[] _friends = [];
    private Friend[] _copies = [];
    private FriendClothes[] _clothes = [];

    protected internal override IReadOnlyList<string> Packs => ["dressing", "clothes", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders => [FriendDrawing.Folder, "clothes"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Size = 4.5f, Background = Color.Parse("#d6f1fc") });
        _friends = Array.ConvertAll(DressingScene.Heroes, hero => Friend.Make(hero, Size));
        _copies = Array.ConvertAll(DressingScene.Heroes, hero => Friend.ForPhoto(hero, Size));
        _clothes = [.. _friends.Concat(_copies).Select(friend => new FriendClothes(friend))];
        foreach (var friend in _friends)
            Stand(root, friend);
        foreach (var copy in _copies)
            Stand(root, copy).Active = false;

        foreach (var parameter in _friends[0].Body.Get<Animator>()!.Parameters)
            if (parameter.Kind == ParameterKind.Trigger)
                _buttons.Add((parameter.Name, () => ForAll(animator => animator.Set(parameter.Id))));
            else if (parameter.Kind == ParameterKind.Bool)
                _buttons.Add((parameter.Name, () => ForAll(animator => animator.Set(parameter.Id, !animator.GetBool(parameter.Id)))));
        _buttons.Add(("OtherRoom", () => ForAll(ChangeRoom)));
        for (var i = 0; i < 3; i++)
        {
            var idle = i;
            _buttons.Add(($"Idle{i}", () => ForAll(animator =>
                animator.Play(FriendAnimations.Of(Enum.Parse<HeroName>(animator.SceneObject.Name)).Idles[idle].Name))));
        }
        for (var i = 0; i < PhotoPoseAnimations.Bodies.Length; i++)
        {
            var pose = i;
            _buttons.Add(($"Pose{i}", () => Strike(pose)));
        }
        foreach (var cloth in Enum.GetValues<ClothName>().Where(cloth => cloth > ClothName.Default))
            _buttons.Add(($"{cloth}", () => Wear(cloth)));

        for (var i = 0; i < _buttons.Count; i++)
            AddButton(root, i, _buttons[i].Name, _buttons[i].Act);
    }

    private static SceneObject Stand(SceneObject root, Friend friend)
    {
        var place = root.Add("Place", at: (((int)Enum.Parse<HeroName>(friend.Body.Name) - 1.5f) * 3.8f, 0.75f), new SortingGroup());
        place.Add(friend.Body);
        return place;
    }

    private void ForAll(Action<Animator> act)
    {
        foreach (var friend in _friends)
            act(friend.Body.Get<Animator>()!);
    }

    private static void ChangeRoom(Animator animator)
    {
        foreach (var layer in (int[])[FriendStateMachine.StageLayer, FriendStateMachine.DressingLayer])
        {
            animator.Layers[layer].Weight = 1 - animator.Layers[layer].Weight;
            animator.PlayFrom("Reset", 0, layer);
        }
    }

    private void Strike(int pose)
    {
        foreach (var friend in _friends)
            friend.Body.Active = false;
        foreach (var copy in _copies)
        {
            copy.Body.Parent!.Active = true;
            var animator = copy.Body.Get<Animator>()!;
            animator.Set("RandomBodyIndex", pose);
            animator.Set("BodyEmotion");
            animator.Set("FaceEmotion");
        }
    }

    private void Wear(ClothName name)
    {
        foreach (var clothes in _clothes)
        {
            HeroCloth[] all = [.. clothes.Container.hats, .. clothes.Container.faceAttributes, .. clothes.Container.bodyCostumes];
            var cloth = Array.Find(all, cloth => cloth.name == name)!;
            clothes.Own.GetCloth(cloth.type)!.ToggleComponents(false);
            cloth.ToggleComponents(true);
            (cloth as BodyCostume)?.ApplyColorsTo(clothes.Limbs);
        }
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
