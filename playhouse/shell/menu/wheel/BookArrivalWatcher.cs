namespace Playhouse.Shell;

/// <summary>Watches a book that is fetched from its island, and has its arrival celebrated.</summary>
internal sealed class BookArrivalWatcher : Component
{
    internal BaseStore _shelf = null!;
    internal ArrivalCelebration _celebration = null!;

    protected override void OnFrame()
    {
        if (_shelf.ProductsList is not [{ bookData.State: var state }, ..])
            return;
        if (state == BookState.Loading)
            _celebration.Expect();
        else if (state == BookState.Open)
            _celebration.CallOff();
        else if (_celebration is { IsDue: true, CanBegin: true })
            _celebration.Begin();
    }
}
