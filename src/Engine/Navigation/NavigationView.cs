/*
 * Draws four debug lines around each rectangle of the navigation mesh. Draw reads a rectangle's
 * cell bounds and zone, ColorOf turns the zone into a colour, and Corner turns a corner cell into
 * a point in the world. No result is kept between calls, so the colours follow what the ground
 * answers at that moment.
 */
using Arena.Engine.Drawing;

namespace Arena.Engine.Navigation;

/// <summary>Outlines the pieces of the ground in the colour of those who may walk there.</summary>
internal static class NavigationView
{
    private const float Lift = 0.03f;

    private static readonly Color Walkable = Color.FromHex(0x35C7E8);
    private static readonly Color SpawnZone = Color.FromHex(0xE85CC8);
    private static readonly Color Closed = Color.FromHex(0xE04B3A);

    public static void Draw(NavigationMesh mesh, DebugLines lines)
    {
        for (var i = 0; i < mesh.Rectangles.All.Length; i++)
        {
            var (west, south, east, north, zone, _, _, _, _) = mesh.Rectangles.All[i];
            var color = ColorOf(mesh.Ground, zone);
            var (southWest, southEast) = (Corner(mesh, i, west, south, 0, 0), Corner(mesh, i, east, south, 1, 0));
            var (northWest, northEast) = (Corner(mesh, i, west, north, 0, 1), Corner(mesh, i, east, north, 1, 1));
            lines.Add(southWest, southEast, color);
            lines.Add(southEast, northEast, color);
            lines.Add(northEast, northWest, color);
            lines.Add(northWest, southWest, color);
        }
    }

    private static Vector3 Corner(NavigationMesh mesh, int rectangle, int x, int z, int eastwards, int northwards)
    {
        // Drawn a little inside, so that neighbours can be told apart.
        const float inset = 0.1f;
        // Bounds are whole cells, both ends included: from west 3 to east 5 the outline runs from
        // 3.1 to 5.9.
        var place = mesh.Ground.ToWorld(x + inset + eastwards * (1 - 2 * inset), z + inset + northwards * (1 - 2 * inset));
        // The height is that of the corner's own cell, so the outline tilts with the ground.
        return new(place.X, mesh.Ground.Heights[mesh.Rectangles.CellIn(rectangle, x, z)] + Lift, place.Y);
    }

    private static Color ColorOf(Ground ground, int zone)
    {
        // Asked first, so a zone open to both areas shows as walkable.
        if (ground.IsOpen(zone, NavigationArea.Walkable)) return Walkable;
        return ground.IsOpen(zone, NavigationArea.SpawnZone) ? SpawnZone : Closed;
    }
}
