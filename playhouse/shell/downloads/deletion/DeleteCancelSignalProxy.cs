namespace Playhouse.Shell;

/// <summary>Lets a button end the choice of what is to be deleted.</summary>
public sealed class DeleteCancelSignalProxy : Component
{
    public void OnCallDeleteCancelSignal() => Signals.Get<DeleteCancelSignal>().Dispatch();
}
