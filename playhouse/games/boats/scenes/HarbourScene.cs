using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The harbour, in which the boats lie side by side to be chosen.</summary>
internal sealed class HarbourScene : SceneDefinition
{
    private const float Distance = 1150;
    private const int First = 2;

    protected override IReadOnlyList<string> ArtFolders => ["boats/harbour"];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        var camera = root.Add("Camera", new Camera()).Get<Camera>()!;
        root.Add("Sky", at: (0, 1.6f), new SpriteRenderer { Sprite = Art("harbour-sky"), Order = Orders.Backdrop });
        var row = new ScrollView { Vertical = false, RestsOnChild = true, PassingSpeed = 2500 };
        var view = root.Add("Row", new Canvas { Camera = camera }).Add("Boats", LayoutRect.Fill(), row);
        var content = view.Add("Content", new LayoutRect
        {
            LowerAnchor = (0, 0),
            UpperAnchor = (0, 1),
            Pivot = (0, 0.5f),
            AnchoredPosition = (-Distance * First, 0),
            ExtraSize = (Distance * (BoatTemplates.All.Count - 1) + Screen.Width, 0),
        });
        row.Content = content.Rect;
        var memory = view.Add(new ContentPositionSaver { _scrollRect = row, _contentTransform = content.Rect });
        foreach (var (i, model) in BoatTemplates.All.Index())
            content.Add(MakeBerth(model, Screen.Width / 2 + Distance * i, memory));
        row.Moved.Add(_ => memory.OnScrollChange());
        root.Add(GameFrame.Make()).Add(new CornerRest());
    }

    private static SceneObject MakeBerth(BoatModel model, float x, ContentPositionSaver memory)
    {
        var item = new BoatListItem
        {
            _islandType = model.World,
            boatTemplate = Templates.Find(model.Key)!,
            contentPositionSaver = memory,
        };
        var cell = new SceneObject(model.Name, new LayoutRect
        {
            LowerAnchor = (0, 0.5f),
            UpperAnchor = (0, 0.5f),
            AnchoredPosition = (x, 0),
            ExtraSize = (1000, 900),
        }, new PointerArea(), new Button { Clicked = new SceneEvent(item.OnClick) }, item);
        var stand = cell.Add("Stand", at: (0, -160 + 50));
        stand.Transform.Scale = (150, 150, 1);
        stand.Add(Content.Figure($"boats/{model.Drawing}", 0.42f));
        return cell;
    }
}
