using Playhouse.Gameplay;
using Player = Playhouse.Books.Player;

namespace Playhouse.Shell;

/// <summary>The board for stickers. It remembers each where it was first pasted.</summary>
public sealed class StickersDropArea : Component
{
    /// <summary>The least order of a sticker that the child holds; all others lie below.</summary>
    internal const int LowestOverlay = 101;

    /// <summary>
    /// From the borders, in the world: a sticker that is let go over the frame, or a little beside it, still finds the board.
    /// </summary>
    private const float Reach = 4.9f;

    /// <summary>Seconds from the first sticker that hops to the last.</summary>
    private const float WaveSeconds = 1;

    /// <summary>One sticker in so many bursts into stars, so that the stickers are still seen.</summary>
    private const int StickersPerBurst = 4;

    /// <summary>Places for stickers side by side, counted from the board's middle.</summary>
    internal Vector2[] _places = [];

    internal List<StickerModel> onBoardStickers = [];

    /// <summary>The order of the sticker that is dragged next.</summary>
    internal int overLayingRenderOrder = LowestOverlay;

    // For the middle of a sticker, in the world.
    internal float LEFT_BORDER_X;
    internal float RIGHT_BORDER_X;
    internal float TOP_BORDER_Y;
    internal float BOTTOM_BORDER_Y;

    private StickerModel[] _unknown = [];

    protected override void OnWake()
    {
        var (lowest, highest) = (Get<BoxCollider>()!.WorldBounds.Min, Get<BoxCollider>()!.WorldBounds.Max);
        (LEFT_BORDER_X, BOTTOM_BORDER_Y) = (lowest.X, lowest.Y);
        (RIGHT_BORDER_X, TOP_BORDER_Y) = (highest.X, highest.Y);
    }

    /// <summary>Puts up those of earlier days. Stickers that this version doesn't have stay saved, and are left out.</summary>
    public void GenerateGainedStickers()
    {
        var all = UserPreferences.Instance.PastedStickers.ToLookup(static saved => StickerWall.Find(saved.lastUniqueNumber) != null);
        (onBoardStickers, _unknown) = ([.. all[true]], [.. all[false]]);
        overLayingRenderOrder = onBoardStickers.Count + LowestOverlay;
        Log.Info($"Get {onBoardStickers.Count} count pasted stickers");
        foreach (var (i, saved) in onBoardStickers.Index())
        {
            var sticker = StickerWall.Find(saved.lastUniqueNumber)!.Make(SceneObject);
            sticker.Transform.LocalPosition = (saved.localPositionX, saved.localPositionY, 0);
            sticker.Get<StickerObject>()!.Initialize(i + 1, StickerState.OnBoard, saved.lastUniqueNumber);
        }
    }

    /// <param name="number">The number of a sticker's picture.</param>
    public bool Has(string number) => onBoardStickers.Exists(saved => saved.lastUniqueNumber == number);

    /// <summary>All stickers dance in a wave from left to right, among stars.</summary>
    public void Celebrate()
    {
        Player.instance?.PlayEffect(Content.Sound("stickers/sticker-dance"));
        var stickers = SceneObject.GetAllBelow<StickerObject>().OrderBy(static sticker => sticker.Transform.Position.X);
        foreach (var (i, sticker) in stickers.Index())
        {
            var delay = WaveSeconds * Calc.InverseLerp(LEFT_BORDER_X, RIGHT_BORDER_X, sticker.Transform.Position.X);
            sticker.Hop(delay, times: 3);
            if (i % StickersPerBurst == 0)
                Delay(() => SceneObject.BurstStars(sticker.Transform.Position), delay);
        }
    }

    /// <param name="place">On the board.</param>
    public void OnStickerPasted(string id, string key, Vector2 place, string number)
    {
        onBoardStickers.RemoveAll(saved => saved.id == id);
        onBoardStickers.Add(new StickerModel
        {
            id = id,
            key = key,
            lastUniqueNumber = number,
            localPositionX = place.X,
            localPositionY = place.Y,
        });
        UserPreferences.Instance.PastedStickers = [.. onBoardStickers, .. _unknown];
        overLayingRenderOrder++;
    }

    /// <summary>Where a sticker lands that is let go at this point of the world; null when that is away from the board.</summary>
    public Vector2? FindPlace(Vector2 point)
    {
        var place = KeepInside(point);
        return Vector2.Distance(place, point) < Reach ? place : null;
    }

    public Vector2 KeepInside(Vector2 point) =>
        (Calc.Clamp(point.X, LEFT_BORDER_X, RIGHT_BORDER_X), Calc.Clamp(point.Y, BOTTOM_BORDER_Y, TOP_BORDER_Y));

    /// <summary>The place that is farthest from all stickers, in the world.</summary>
    public Vector2 FindFreePlace()
    {
        Vector2[] taken =
        [
            .. onBoardStickers.Select(static saved => new Vector2(saved.localPositionX, saved.localPositionY)),
            .. Transform.Children.Select(static sticker => (Vector2)sticker.LocalPosition),
        ];
        return Transform.ToWorld(RandomExt.RandomizeOrder(_places).MaxBy(DistanceToNearest));

        float DistanceToNearest(Vector2 place) => taken.Select(other => Vector2.Distance(place, other)).DefaultIfEmpty().Min();
    }
}
