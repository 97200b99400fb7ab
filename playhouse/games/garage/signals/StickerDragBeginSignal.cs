namespace Playhouse.Games.Garage;

/// <summary>A finger carries this sticker.</summary>
public sealed class StickerDragBeginSignal : ASignal<Transform>;
