namespace Playhouse.Core;

/// <summary>True shows the processing overlay and ignores the back key; false ends both.</summary>
public sealed class ShowProcessingSignal : ASignal<bool>;
