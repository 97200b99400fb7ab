using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The child's own boat waits on the map, and sets out for the port that is chosen.</summary>
internal sealed class MapBoat : Component
{
    /// <summary>The boat's size, as a share of how large it is at sea.</summary>
    private const float Size = 0.38f;
    private const float SailSeconds = 0.75f;

    private Texture? _portrait;

    /// <summary>A port is chosen: the others have to wait for the next trip.</summary>
    public bool HasLeft { get; private set; }

    public static SceneObject Make()
    {
        var boat = new SceneObject("Boat", new MapBoat());
        boat.Add("Picture", at: (0, BoatPortrait.Height / 2 * Size), new SpriteRenderer(),
            new ClipPlayer { First = Movements.Float }, new TouchReaction { _sound = Content.Sound("boats/ship-bell") });
        boat.Add("Wake", at: (0, -0.04f), new SpriteRenderer { Sprite = Content.Art("boats/map-wake") });
        return boat;
    }

    protected override void OnStart()
    {
        if (BoatData.instance is not { CurrentBoatView: { } view } holder)
        {
            Log.Warn("No boat is kept: the map shows none");
            SceneObject.Active = false;
            return;
        }
        _portrait = BoatPortrait.Take(holder, view);
        var picture = SceneObject.GetBelow<SpriteRenderer>()!;
        picture.Sprite = new Sprite(_portrait) { PixelsPerUnit = _portrait.Width / BoatPortrait.Width / Size };
    }

    protected override void OnDestroy() => _portrait?.Dispose();

    /// <param name="port">The world whose port it is.</param>
    /// <param name="onSailed">Isn't called when the child leaves the map meanwhile.</param>
    public void SetOut(IslandType port, Action onSailed)
    {
        HasLeft = true;
        var way = Ports.Of(port).WayOnMap;
        if (way[^1].X < 0)
            Transform.Scale = (-1, 1, 1);
        Transform.MoveAlong(way, SailSeconds).Ease(Ease.InOutSine).OnDone(onSailed);
    }
}
