namespace Playhouse.Games.Boats;

/// <summary>Something of the open sea that is away while an island is open.</summary>
public abstract class OpenSeaObject : Component
{
    protected override void OnStart()
    {
        ListenUntilDestroyed(Island.onOpenAction, Leave);
        ListenUntilDestroyed(Island.onCloseAction, Return);
    }

    protected abstract void Leave();

    protected abstract void Return();
}
