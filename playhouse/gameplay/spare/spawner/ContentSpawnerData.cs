namespace Playhouse.Gameplay;

/// <summary>Keys of templates whose drawings are loaded for each object.</summary>
public class ContentSpawnerData : BaseSpawnerData<string>;
