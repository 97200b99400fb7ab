using Bench.Walks;
using Director;
using Playhouse.Books;
using Playhouse.Services;
using Playhouse.Shell;
using Stage;

namespace Bench.Limits;

/// <summary>How long a child waits for a book of the nook, and then for the shelf, in real time and with every frame drawn.</summary>
/// <param name="isWayBack">From the home button, in place of the tap on the cover.</param>
internal sealed class BookFromShelf(string book, int id, double max, bool isWayBack = false) : ILimit
{
    public string Name => isWayBack ? $"from {book} back to its shelf" : $"from the tap on {book} to its first page";
    public double Max => max;
    public string Unit => "s";
    public int Rounds => 2;

    public double Measure()
    {
        using var app = new RealTimeApp();
        app.WaitForWheel();
        app.EnterRide("BigWheel");
        app.Play(1);
        var shelf = Scenes.Active.Name;
        var place = Scenes.FindAll<BaseBook>().Single(view => view.bookData!.ProjectID == id).SceneObject;
        var there = Time(app, () => app.Tap(Place.Of(place)!.Value), () => Player.instance is { Loaded: true, loading: false });
        if (!isWayBack)
            return there;
        app.Play(1);
        return Time(app, () => app.Tap(Corner.Button), () => app.IsIn(shelf));
    }

    private static double Time(Driver app, Action tap, Func<bool> isThere)
    {
        var start = Clock.RealTime;
        tap();
        app.PlayUntil(() => isThere() && !app.IsCovered);
        return Clock.RealTime - start;
    }
}
