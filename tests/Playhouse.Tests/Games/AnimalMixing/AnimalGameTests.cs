using Playhouse.Games.AnimalMixing;

namespace Playhouse.Tests.Games.AnimalMixing;

/// <summary>What the tests of all animal games do alike.</summary>
public abstract class AnimalGameTests : GameTests
{
    private protected static List<DragToZone> Offered => Scenes.FindAll<DragToZone>().FindAll(thing => thing.IsOnOffer);

    /// <summary>The corners of the lines around all that it shows now, in the world.</summary>
    private protected static IEnumerable<Vector2> OutlineOf(SceneObject thing) =>
        from picture in thing.GetAllBelow<SpriteRenderer>()
        from line in picture.Sprite!.Outline
        from point in line
        select (Vector2)picture.Transform.ToWorld(point);

    /// <summary>As a child comes in: by the island and the card.</summary>
    private protected void EnterFromMenu(string game)
    {
        var (menu, card) = PictureMenu.All
            .SelectMany(menu => menu.Cards, (menu, card) => (menu, card))
            .Single(way => way.card.Game.Key == game);
        OpenPictureMenu(menu);
        Running.Tap(card.Name);
        PlayUntil(() => Scenes.Active.Name != menu.Scene && !Running.IsCovered);
    }

    /// <summary>From the wheel, where the app starts anew unless it is there already, until the cards stand.</summary>
    private protected void OpenPictureMenu(PictureMenu menu)
    {
        Enter(menu.Island);
        Running.Play(1);
    }

    private protected void DragToGoal(DragToZone thing, int finger = 0) =>
        Running.Drag(At(thing.Collider.WorldBounds.Center), At(thing.Goal), finger);
}
