namespace Playhouse.Books;

/// <summary>In which order the book's editor turns about the axes.</summary>
public enum RotSeq
{
    zyx, zyz, zxy, zxz, yxz, yxy, yzx, yzy, xyz, xyx, xzy, xzx,
}
