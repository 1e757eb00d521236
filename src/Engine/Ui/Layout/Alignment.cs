namespace Engine;

/// <summary>Where content sits in a rectangle that is larger than it.</summary>
public enum Alignment { TopLeft, Top, TopRight, Left, Centre, Right, BottomLeft, Bottom, BottomRight }

public static class Alignments
{
    extension(Alignment alignment)
    {
        /// <summary>The part of the spare room that lies left of the content and above it: 0, a half or 1.</summary>
        public Vector2 FromTopLeft => new Vector2((int)alignment % 3, (int)alignment / 3) / 2;

        /// <summary>The alignment as an anchor or pivot, y up.</summary>
        public Vector2 Anchor => new(alignment.FromTopLeft.X, 1 - alignment.FromTopLeft.Y);
    }
}
