namespace Playhouse.Shell;

/// <summary>Watches a book that is fetched from its island, and has its arrival celebrated.</summary>
internal sealed class BookArrivalWatcher : Component
{
    internal BaseStore _shelf = null!;
    internal ArrivalCelebration _feast = null!;

    protected override void OnFrame()
    {
        if (_shelf.ProductsList is not [{ bookData.State: var state }, ..])
            return;
        if (state == BookState.Loading)
            _feast.Expect();
        else if (state == BookState.Open)
            _feast.CallOff();
        else if (_feast is { IsDue: true, CanBegin: true })
            _feast.Begin();
    }
}
