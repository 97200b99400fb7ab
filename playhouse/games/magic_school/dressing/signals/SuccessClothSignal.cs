namespace Playhouse.Games.Dressing;

/// <summary>A cloth of this kind was put on.</summary>
public sealed class SuccessClothSignal : ASignal<ClothType>;
