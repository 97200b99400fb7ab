namespace Playhouse.Shell;

/// <summary>A book in the valley of dinosaurs.</summary>
public sealed class DinoBook : SingleBook;
