using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Vehicles;

/// <summary>Builds the scene in which a child chooses a vehicle: a row that slides by, and rests with one of them in the middle.</summary>
internal static class VehicleRow
{
    private const float ScreenWidth = Screen.Width / Screen.PixelsPerUnit;

    /// <summary>Adds an empty row.</summary>
    /// <param name="distance">From one vehicle to the next, in pixels.</param>
    /// <param name="first">The one that is seen first has neighbors on both sides.</param>
    public static ScrollView AddVehicleRow(this SceneObject root, Camera camera, float distance, int count, int first)
    {
        var row = new ScrollView { Vertical = false, SnapsToChildren = true, PassingSpeed = 2500 };
        var view = root.Add("Row", new Canvas { Camera = camera }).Add("Vehicles", LayoutRect.Fill(), row, new MiniGameScrollAnalytics());
        row.Content = view.Add("Content", new LayoutRect
        {
            LowerAnchor = (0, 0),
            UpperAnchor = (0, 1),
            Pivot = (0, 0.5f),
            AnchoredPosition = (-distance * first, 0),
            ExtraSize = (distance * (count - 1) + Screen.Width, 0),
        }).Rect;
        return row;
    }

    /// <summary>Lets the row open where the child last chose something.</summary>
    public static void AddMemory(this ScrollView row)
    {
        var memory = row.SceneObject.Add(new ContentPositionSaver { _scrollRect = row, _contentTransform = row.Content! });
        row.Moved.Add(_ => memory.OnScrollChange());
    }

    /// <summary>The place of a vehicle in the row.</summary>
    /// <param name="way">From the first one, in pixels.</param>
    public static LayoutRect Place(float way, Vector2 size) => new()
    {
        LowerAnchor = (0, 0.5f),
        UpperAnchor = (0, 0.5f),
        AnchoredPosition = (Screen.Width / 2 + way, 0),
        ExtraSize = size,
    };

    /// <summary>Adds a layer of the landscape behind the row, which goes on as far as it is ever seen.</summary>
    /// <param name="at">The middle of its first piece while the row is at its first vehicle.</param>
    /// <param name="way">That it makes from there to the last vehicle, in units.</param>
    public static SceneObject AddRowLayer(this SceneObject landscape, string drawing, Vector2 at, float way)
    {
        var picture = Content.Art(drawing);
        var piece = picture.Shape.Width;
        // From one piece before the picture to as far as a row goes that is pulled beyond its end.
        var pairs = (int)MathF.Ceiling((way + 3 * ScreenWidth) / piece / 2) + 1;
        var layer = landscape.Add(drawing);
        layer.Add("Picture", at: at + (piece * (pairs - 1), 0), new SpriteRenderer
        {
            Sprite = picture,
            Mode = SpriteMode.Tiled,
            Size = (piece * pairs * 2, picture.Shape.Height),
        });
        return layer;
    }

    /// <summary>Adds the voice, which names each vehicle that comes to the middle, the hand that helps, and the way home.</summary>
    /// <param name="game">Its name is "say-cars" for "cars".</param>
    /// <param name="invitation">The key of the line that asks the child to choose.</param>
    /// <param name="names">The key of each vehicle's name, in the order of the row.</param>
    public static void AddHints(this SceneObject root, ScrollView row, string game, string invitation, IEnumerable<string> names)
    {
        row.SnappedChildChanged.Add(root.AddAnnouncer(game, invitation, names).AnnounceNext);
        root.Add("Hint", new RowHint { _hand = root.AddHand(), _row = row });
    }

    /// <summary>Adds the voice that says the game's name, invites, and names the vehicles when it is told to, and the way home.</summary>
    /// <param name="game">Its name is "say-cars" for "cars".</param>
    /// <param name="invitation">The key of the line that asks the child to choose.</param>
    /// <param name="names">The key of each vehicle's name, in the order of the row.</param>
    public static VehicleAnnouncer AddAnnouncer(this SceneObject root, string game, string invitation, IEnumerable<string> names)
    {
        // A child who comes back from a vehicle knows what game it is.
        var isNew = GlobalSceneManager.Instance.PreviousSceneName == GlobalSceneManager.Menu;
        var narrator = isNew
            ? root.AddNarrator(game, (SpeechType.IntroductionStart, [$"say-{game}"]), (SpeechType.IntroductionEnd, [invitation]))
            : root.AddNarrator(game, (SpeechType.IntroductionStart, [invitation]));
        var announcer = new VehicleAnnouncer { _narrator = narrator, _invites = isNew, _names = [.. names.Select(Content.Sound)] };
        root.Add("Announcer", announcer);
        root.Add(isNew ? GameFrame.Make() : GameFrame.MakeInner());
        return announcer;
    }
}
