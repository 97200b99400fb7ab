namespace Playhouse.Games.ColoringByTask;

/// <summary>Asks for a screen by the key of its template.</summary>
internal sealed class AssetReferenceDispatcher : Component
{
    internal string _assetReference = "";

    public void Dispatch() => Dispatch(_assetReference);

    public void Dispatch(string assetReference) =>
        Bus.GetChannel<LoadChannel>().GetSignal<LoadChannel.LoadContentSignal>().Dispatch(assetReference);
}
