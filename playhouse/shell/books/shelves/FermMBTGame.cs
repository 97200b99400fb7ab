namespace Playhouse.Shell;

/// <summary>A book from the country.</summary>
public sealed class FermMBTGame : SingleBook;
