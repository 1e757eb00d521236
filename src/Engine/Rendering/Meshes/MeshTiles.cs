namespace Engine;

/// <summary>Cuts a mesh that is far wider than the picture into tiles, so that only those in view are drawn.</summary>
public static class MeshTiles
{
    /// <summary>Each triangle goes, whole and in its order, to the tile that its middle lies in. Tiles have no outline or shadow.</summary>
    /// <param name="side">Of a tile, in x and z.</param>
    public static List<Mesh> Tiles(this Mesh mesh, float side)
    {
        var (vertices, indices) = (mesh.Vertices.ToArray(), mesh.Indices.ToArray());
        return [.. indices.Chunk(3).GroupBy(TileOf).Select(tile => Of([.. tile.SelectMany(triangle => triangle)]))];

        Vector2 TileOf(int[] corners) => Vector2.Round(
            (vertices[corners[0]].Position + vertices[corners[1]].Position + vertices[corners[2]].Position).XZ / (3 * side)) + Vector2.Zero;

        Mesh Of(int[] corners)
        {
            int[] used = [.. corners.Distinct().Order()];
            var places = Array.ConvertAll(used, index => vertices[index].Position);
            return new()
            {
                Vertices = Array.ConvertAll(used, index => vertices[index]),
                Indices = Array.ConvertAll(corners, index => Array.BinarySearch(used, index)),
                Bounds = Bounds.Between(places.Aggregate(Vector3.Min), places.Aggregate(Vector3.Max)),
            };
        }
    }
}
