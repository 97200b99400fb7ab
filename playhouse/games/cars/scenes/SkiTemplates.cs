using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>The skis to choose from, for a car that stands on skis.</summary>
internal static class SkiTemplates
{
    /// <summary>The area in which a finger finds a ski: from its end to its tip, and higher than the ski.</summary>
    public static readonly Vector2 Size = (3, 2);

    private const string Path = $"{ConstantsCars.GameName}/Skis/";

    private static readonly string[] _skis = ["wood", "candy", "feather"];

    public static IEnumerable<GameTemplate> AsTemplates =>
        from ski in _skis
        select new GameTemplate(Path + ski, () => Make(ski)) { ArtFolders = ["cars/ski-car"] };

    private static SceneObject Make(string name) => new(name,
        new SpriteRenderer { Sprite = Content.Art($"cars/ski-{name}") },
        new SortingGroup(),
        new BoxCollider { Size = Size, IsTrigger = true },
        new Sound { clip = Content.Sound("cars/wheel-on") },
        new TouchReaction { _sound = Content.Sound("pick-up") },
        new DraggableWheel { wheelKey = name, yOffset = 0.3f, wheelReference = Path + name, isSkiing = true });
}
