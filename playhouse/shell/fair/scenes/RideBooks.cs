/*
 * Joins a ride to a store with one book and returns both the attraction and the same ride. The
 * store goes on a shelf in the ride's body, and the book's place lies at the play button. MakeBook
 * is handed over as a method, for the template to build the book with its download mark.
 */
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Gives a ride a book of its own, which it opens at once. Its download shows at the play button.</summary>
internal static class RideBooks
{
    /// <summary>Its arrow points at the button.</summary>
    private static readonly (Vector2 At, float Size) _cloud = ((0, 1.15f), 0.55f);

    /// <summary>Around the button.</summary>
    private static readonly (Vector2 At, float Size) _ring = (default, 0.46f);

    /// <summary>The penguin's ride.</summary>
    public static (Attraction Attraction, Ride Ride) WithPenguinsBook(this Ride ride, int book)
    {
        var store = new RuzzikBookStore
        {
            item = AddPlace(ride),
            _projectId = book,
            bookTemplate = new Template("Ride's book", MakeBook<RuzzikMainMenuGame>),
        };
        ride.Body.Add("Shelf", store);
        return (new RuzzikAttraction { store = store }, ride);
    }

    /// <summary>
    /// The place must be added to the ride before the button, which goes on the place's own object.
    /// </summary>
    public static (Attraction Attraction, Ride Ride) WithBook<TBook, TPlace>(this Ride ride, int book, MiniGamesType type)
        where TBook : SingleBook, new()
        where TPlace : BaseMbtItemContainer, new()
    {
        var button = new Button();
        var place = new TPlace { _projectId = book, _miniGamesType = type, _button = button };
        AddPlace(ride).Add(place);
        place.SceneObject.Add(button);
        var store = new MbtStoreContentScene { items = [place], bookTemplate = new Template("Ride's book", MakeBook<TBook>) };
        ride.Body.Add("Shelf", store);
        var attraction = new Attraction { store = store };
        // Choosing the attraction clicks the place's button, so the book opens without a second
        // tap.
        attraction._chosen.Add(button.Click);
        return (attraction, ride);
    }

    /// <summary>
    /// The place hangs in the ride's body, where PlayButton is measured, and so moves and scales
    /// with it.
    /// </summary>
    private static SceneObject AddPlace(Ride ride) => ride.Body.Add("Place of the book", at: ride.PlayButton);

    private static SceneObject MakeBook<T>() where T : SingleBook, new()
    {
        var book = new T();
        var view = new SceneObject("Book", book);
        view.AddDownloadMark(book, _cloud, _ring);
        return view;
    }
}
