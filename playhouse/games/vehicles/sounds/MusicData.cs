using Playhouse.Shell;

namespace Playhouse.Games.Vehicles;

/// <param name="MusicContainer">Makes an object with <see cref="LocationMusicData"/>.</param>
internal sealed record MusicData(Template MusicContainer, IslandType IslandType);
