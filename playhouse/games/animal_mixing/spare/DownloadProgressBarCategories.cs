namespace Playhouse.Games.AnimalMixing;

/// <summary>Marks the bar that shows how much of a sorting game has been downloaded.</summary>
internal sealed class DownloadProgressBarCategories : Component;
