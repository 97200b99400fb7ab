namespace Playhouse.Books;

// Books whose things stand on printed sheets, as a camera sees them.
public sealed partial class Player
{
    /// <summary>They play like others, with paintings of their own. A desktop has no camera that looks for sheets.</summary>
    internal bool arDefaultPainting = true;
}
