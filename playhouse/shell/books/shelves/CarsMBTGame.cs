namespace Playhouse.Shell;

/// <summary>A book that travels on wheels.</summary>
public sealed class CarsMBTGame : SingleBook;
