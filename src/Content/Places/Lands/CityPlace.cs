/*
 * Describes a city crossroads as one LandLook value and paints its ground. Two streets cross at
 * the origin and leave four equal blocks, so markings and pavement are written for the upper right
 * quarter alone and repeated by InEachQuarter. Within the pavement each block has its own yard:
 * lawn at the upper left, brick at the upper right, tarmac at the lower right and broken slabs at
 * the lower left. Later layers cover earlier ones, which is how kerb, joints and slabs come to
 * show beside each other.
 */
using static Content.CityObstacles;
using static Content.CityProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A crossroads in the evening, between a park, a market, a car park and a square. The dead come down the avenue.</summary>
public static class CityPlace
{
    /// <summary>
    /// Joints is darker than Slab and Kerb is lighter, which makes the gaps and the edge of the
    /// pavement readable. Pink is also the palette's accent, so changing it recolours the marks
    /// that use that.
    /// </summary>
    const uint Pink = 0xFF6AD5, Violet = 0xA88CFF, Worn = 0x666B88, Kerb = 0x989DBA, Joints = 0x6E7390, Slab = 0x7D82A2, Line = 0xA8ADC8;
    const uint Lawn = 0x5E8686, Brick = 0x86789C, Tarmac = 0x62687F;

    /// <summary>From the middle of a street to its kerb.</summary>
    const float Street = 6;

    /// <summary>The side of a paving slab.</summary>
    const float SlabSize = 2;

    /// <summary>Slabs from the kerb to the end of the field, across and along.</summary>
    const int Columns = 19, Rows = 13;

    /// <summary>The middle of the block to the upper right; the others mirror it.</summary>
    static readonly Vector2 Block = new Vector2(Street) + new Vector2(Columns, Rows) * SlabSize / 2;

    /// <summary>What a block holds within its pavement.</summary>
    static readonly Vector2 Yard = new Vector2(Columns - 4, Rows - 4) * SlabSize;

    /// <summary>
    /// Half must agree with the paving: 6 + 19 * 2 = 44 and 6 + 13 * 2 = 32. Block is then (25, 19)
    /// and Yard 30 by 18, which the brick's 10 by 6 slabs of side 3 also come to. The pools of
    /// light follow the lamps, kiosks and signs in Plan, so moving one there moves its light, and
    /// one that is not in the plan casts none.
    /// </summary>
    public static readonly LandLook Evening = new()
    {
        Half = new(44, 32),
        IsAttackedFromTop = true,
        Plan = new FieldPlan()
            .Put(Bus, (14, 2.5f, -12))
            .Put(Taxi, (-11, -2.5f, 20), (3, 24, 80), (29, -14, 90))
            .Put(TealCar, (-3, 13, 110), (33, -3, 185), (17, -14, 90))
            .Put(WhiteCar, (-29, 3, -8), (2.5f, -15, 65), (23, -24, 90), (35, -24, 90))
            .Put(Barricade, (-2, -25, 5), (-37, -2, 80))
            .Put(Fountain, (-25, 19))
            .Put(Planter, (-14, 13), (-14, 25), (-36, 13), (-36, 25), (-16, -15), (-34, -15), (-25, -23))
            .Put(Kiosk, (15, 15), (25, 23), (35, 15))
            .Put(StreetLamp, (7, 7, 225), (7, -7, 315), (-7, -7, 45), (-7, 7, 135), (-23, 7, 180), (25, 7, 180), (-27, -7), (38, -7),
                (7, 18, 270), (-7, 23, 90), (-7, -18, 90), (7, -24, 270), (29, -20), (-33, 19, 90))
            .Put(PinkSign, (19.5f, 19.5f), (29, 15))
            .Put(VioletSign, (-25, 27), (-30, -19))
            .Put(TrafficCone, (4, 9), (-4, -21), (-33, -3), (22, -3))
            .Put(Bin, (-11.5f, 8.5f), (11.5f, -8), (-22, -8), (30, 8))
            .Put(Carton, (19, 13.5f), (29, 21), (21, 24)),
        Palette = new(Ground: 0x6C7190, Verge: 0x50557A, Beyond: 0x42466A, Mark: 0x595E7E, Accent: Pink),
        Music = "music/city",
        BossMusic = "music/boss-city",
        Fence = BossFences.Roadblock,
        Arena = BossArena.Field(ArenaOrnaments.Drain),
        IsDark = true,
        Light = () => new()
        {
            ToSun = new(-0.7f, 1, -0.35f), Sun = new(1.04f, 0.97f, 1.04f), Shade = new(0.52f, 0.5f, 0.78f), Rim = new(0.26f, 0.14f, 0.32f),
            Vignette = 0.35f, CrowdFront = 8, CrowdDusk = 0.42f,
        },
        Ground = floor => floor
            .Patches(Worn, count: 14, radius: 2.6f)
            .Layer(m => InEachQuarter(m, () => Markings(m)))
            .Layer(m => InEachQuarter(m, () => Pavement(m, Kerb, from: Street - 0.3f)))
            .Layer(m => InEachQuarter(m, () => Pavement(m, Joints, from: Street)))
            .Layer(m => InEachQuarter(m, () => Slabs(m)))
            .Plain(Lawn, IsOnLawn)
            .Plain(Tarmac, at => IsOnLawn(-at))
            .Slabs(Brick, side: 3, missing: 0, (Block.X, Block.Y, 10, 6))
            .Slabs(Kerb, side: 3, missing: 0.45f, (-Block.X, -Block.Y, 10, 6))
            .Slabs(Slab, SlabSize, missing: 0, (-Block.X, Block.Y, 15, 1), (-Block.X, Block.Y + 5, 1, 4), (-Block.X, Block.Y - 5, 1, 4))
            .Layer(ParkingBays)
            .LitBy(StreetLamp.Mesh, 0xFF9C38, radius: 7.5f)
            .LitBy(Kiosk.Mesh, 0xF04CB0, radius: 7.5f)
            .LitBy(PinkSign.Mesh, 0xF04CB0, radius: 5)
            .LitBy(VioletSign.Mesh, 0x8060F0, radius: 5)
            .Strew(IsOnLawn, (Tuft, 14), (Flowers, 5))
            .Strew(at => !IsOnLawn(at), (Manhole, 5), (Crack, 24), (Puddle, 10), (Pebbles, 10), (Litter, 22)),
        Edge = [Roadblock, Roadblock, Roadblock, Car(0xD9B24A), Car(0x5E9C9A), BrokenLamp],
        Backdrop = [Building(0x6A6490, Pink), Building(0x56628A, Violet), Building(0x80667E, Violet), Sign(Pink)],
        Orderly = true,
        Weather = () => [Weather.Motes(0xF0C8FF, lift: 0.3f, rate: 14, size: 0.15f)],
    };

    /// <summary>
    /// The lawn spans x from -40 to -10 and z from 10 to 28, its border excluded. Calling this with
    /// the point negated tests the opposite block, which is how the tarmac is placed.
    /// </summary>
    static bool IsOnLawn(Vector2 at) => Vector2.LessThanAll(Vector2.Abs(at - new Vector2(-Block.X, Block.Y)), Yard / 2);

    /// <summary>
    /// The half turn takes (25, 19) to (-25, -19), and mirroring that pair gives the other two
    /// blocks. The action runs more than once, so it has to draw the same thing each time.
    /// </summary>
    static void InEachQuarter(MeshBuilder m, Action paint) => m.Mirrored(() =>
    {
        paint();
        m.In(default, new(0, 180, 0), paint);
    });

    static void Markings(MeshBuilder m)
    {
        // Five stripes, at 0.55 to 4.95, form the zebra crossings of both streets. Stripe and gap
        // are both 0.55 wide, and starting at 0.55 keeps that rhythm across the middle, where the
        // mirrored stripes begin.
        for (float across = 0.55f; across < Street - 1; across += 1.1f)
            m.Quad(Line, new(across, 0, Street + 1), new(0.55f, 1.9f)).Quad(Line, new(Street + 1, 0, across), new(1.9f, 0.55f));
        for (float along = Street + 4; along < Street + Columns * SlabSize; along += 2.6f)
            m.Quad(Line, new(0.06f, 0, along), new(0.12f, 1.4f)).Quad(Line, new(along, 0, 0.06f), new(1.4f, 0.12f));
    }

    /// <summary>
    /// Called first with a start of 5.7 and then of 6, it leaves 0.3 of kerb showing along the
    /// street. Both sheets end at the same far corner, so no kerb shows at the field's edge.
    /// </summary>
    static void Pavement(MeshBuilder m, uint colour, float from)
    {
        var to = new Vector2(Street) + new Vector2(Columns, Rows) * SlabSize;
        m.Sheet(colour, [new(from), new(from, to.Y), to, new(to.X, from)]);
    }

    /// <summary>Two rows round the yard.</summary>
    static void Slabs(MeshBuilder m)
    {
        for (int i = 0; i < Columns * Rows; i++)
        {
            // One counter walks the grid: the remainder is the column and the whole quotient the
            // row, so i = 20 is column 1, row 1, with its middle at (9, 9).
            var at = new Vector2(Street) + new Vector2(i % Columns + 0.5f, i / Columns + 0.5f) * SlabSize;
            // Being outside the yard on either axis is enough, which keeps a ring two slabs wide:
            // middles at 7 and 9 pass, 11 does not. The 0.12 taken off each slab lets the joint
            // colour below show.
            if (Vector2.GreaterThanAny(Vector2.Abs(at - Block), Yard / 2)) m.Quad(Slab, at.OnGround, new(SlabSize - 0.12f));
        }
    }

    static void ParkingBays(MeshBuilder m)
    {
        const float Bay = 3;
        // The first line is at 12.5 and the tenth at 39.5, which puts the middles of the bays at
        // 14, 17, 20 and so on. The parked cars in the plan, at x 17, 23, 29 and 35, stand in the
        // middle of theirs, so a change to the offset or the bay width must move them too. The two
        // rows leave a lane 5 wide between them.
        for (float x = Block.X - Yard.X / 2 + Bay * 5 / 6; x < Block.X + Yard.X / 2; x += Bay)
            m.Quad(Line, new(x, 0, -Block.Y + 5), new(0.14f, 5)).Quad(Line, new(x, 0, -Block.Y - 5), new(0.14f, 5));
    }
}
