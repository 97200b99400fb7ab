namespace Playhouse.Games.Garage;

/// <summary>What one platform offers.</summary>
/// <param name="Type">By which its stickers find it.</param>
/// <param name="Stickers">The names of their drawings.</param>
public sealed record StickerSheet(string Type, params string[] Stickers);
